import { domain } from '../../config';
import { readCredential } from './apple';
import { readAccess } from './calendar';
import type {
  AllowCalendar,
  LeaveGoogle,
  SignInWithApple,
  SignInWithGoogle,
  SocialSignInData,
} from './types';

export type { GoogleClients, SignInResult, SocialSignInData } from './types';

export const hasAppleSignIn = true;

/** A browser has neither of the native packages: the stand-in server's page offers test identities. */
function chooseIdentity<Identity>(address: string) {
  const page = window.open(`${domain}${address}`, 'identities', 'width=390,height=640');
  return new Promise<Identity | undefined>(resolve => {
    if (!page) return resolve(undefined);
    const finish = (identity?: Identity) => {
      window.removeEventListener('message', onMessage);
      clearInterval(watch);
      page.close();
      resolve(identity);
    };
    const onMessage = (event: MessageEvent<Identity>) => {
      if (event.source === page) finish(event.data);
    };
    window.addEventListener('message', onMessage);
    const watch = setInterval(() => page.closed && finish(), 300);
  });
}

export const signInWithGoogle: SignInWithGoogle = () => chooseIdentity<SocialSignInData>('identities/google');

export const signInWithApple: SignInWithApple = async () => {
  const credential = await chooseIdentity<Parameters<typeof readCredential>[0]>('identities/apple');
  try {
    return credential && readCredential(credential);
  } catch {
    return undefined;
  }
};

export const allowCalendar: AllowCalendar = async () => {
  const answer = await chooseIdentity<{ scopes: string[]; serverAuthCode: string }>('google-calendar');
  return answer && readAccess(answer.scopes, answer.serverAuthCode);
};

export const leaveGoogle: LeaveGoogle = async () => {};
