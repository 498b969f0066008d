import { showAlert } from '@/core/feedback';
import { openScreen } from '@/core/navigation';
import { system } from '@/core/platform/app';
import { push } from '@/core/platform/push';
import type { SocialSignInData } from '@/core/platform/signIn';
import { call, succeeded } from '@/core/server';
import { getState } from '@/core/store';

import { signIn } from './api';
import { finishEntry } from './finishEntry';
import type { SignInRequest } from './records';
import { completeLater } from './signUp';

/** Signs in with an e-mail address and its password. True when the app moves on. */
export const signInByEmail = async (email: string, password: string) =>
  send({
    email: email.trim(),
    password,
    fcm_token: await push.getToken(),
    platform: system,
    sign_up_type: 'email',
    action: 'sign_in',
  });

/** Signs in with Google or Apple; somebody new goes on to the mobile-number screen. */
export const signInSocially = async (person: SocialSignInData) =>
  send(
    {
      email: person.email,
      fcm_token: await push.getToken(),
      platform: 'app',
      plateform_type: system,
      sign_up_type: person.type,
      action: 'sign_in',
      apple_id: person.id,
      identity_token: person.identityToken,
      affiliate_user_name: getState().affiliate || undefined,
    },
    person,
  );

async function send(request: SignInRequest, person?: SocialSignInData) {
  const reply = await call(signIn, { ...request, questions: getState().onboardAnswers });
  if (!succeeded(reply) || reply.member_exists !== false)
    return finishEntry(reply, { failure: 'Login failed' });
  if (person) completeLater(person);
  else showAlert('Login failed', 'No user found. Please check your information.');
  return false;
}

/** The way to a new account: through the survey, unless it has been answered. */
export const onSignUp = () => openScreen(getState().onboardAnswers ? 'signupScreen' : 'Survey');
