import { domain } from '../../config';
import { readCredential } from './apple';
import type { SignInWithApple, SignInWithGoogle, SocialSignInData } from './types';

export type { GoogleClients, SignInResult, SocialSignInData } from './types';

export const hasAppleSignIn = true;

/** A browser has neither of the native packages: the stand-in server's page offers test identities. */
function chooseIdentity<Identity>(provider: 'google' | 'apple') {
  const page = window.open(`${domain}identities/${provider}`, provider, 'width=390,height=640');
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

export const signInWithGoogle: SignInWithGoogle = () => chooseIdentity<SocialSignInData>('google');

export const signInWithApple: SignInWithApple = async () => {
  const credential = await chooseIdentity<Parameters<typeof readCredential>[0]>('apple');
  try {
    return credential && readCredential(credential);
  } catch {
    return undefined;
  }
};
