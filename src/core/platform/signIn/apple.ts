import type { SocialSignInData } from './types';

type Credential = {
  user: string;
  fullName: { givenName?: string | null; familyName?: string | null } | null;
  email: string | null;
  identityToken: string | null;
};
type Claims = { email?: string; is_private_email?: boolean | 'true' | 'false' };

/** Apple tells name and address only at the first sign-in; the address stands in every token. Throws without one. */
export function readCredential({ user, fullName, email, identityToken }: Credential): SocialSignInData {
  if (!identityToken) throw new Error('a credential without a token');
  const payload = identityToken.split('.')[1] ?? '';
  const claims = JSON.parse(atob(payload.replaceAll('-', '+').replaceAll('_', '/'))) as Claims;
  return {
    firstName: fullName?.givenName ?? '',
    lastName: fullName?.familyName ?? '',
    email: claims.email ?? email ?? '',
    type: 'apple',
    identityToken,
    id: user,
    isPrivateEmail: String(claims.is_private_email) === 'true',
  };
}
