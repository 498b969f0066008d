import { websiteBaseUrl } from '../config';
import { call, endpoint, succeeded } from '../server';

const tokenForPage = endpoint<{ page_url: string }, { token?: string }>({
  method: 'POST',
  path: 'api/member/token_generate_for_upgrade_portal',
  mayGiveUp: true,
});

/**
 * Makes the link that opens a page of the member website signed in. It works once: ask for one at every opening.
 * Nothing when the server refuses or the page lies elsewhere.
 */
export async function generateTokenForWeb(page_url: string): Promise<string | undefined> {
  const reply = await call(tokenForPage, { page_url });
  if (!succeeded(reply) || !reply.token) return undefined;
  return `${websiteBaseUrl}auth-redirect-controller/${encodeURIComponent(reply.token)}`;
}
