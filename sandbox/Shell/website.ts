import type { Context } from 'hono';

import { htmlPage, pages, safe } from '../server/pages.ts';
import { records } from '../server/world.ts';

/** Posts its address and its messages to the app, which can't look into a frame of another site. */
const page = (
  title: string,
  text: string,
  choices: Record<string, { post: object; pays?: boolean } | { go: string }> = {},
) =>
  htmlPage(
    title,
    `<p>${safe(text)}</p>
<script>
  const app = window.ReactNativeWebView ?? { postMessage: message => parent.postMessage(message, '*') };
  const post = message => app.postMessage(JSON.stringify(message));
  post({ address: location.href });
  const choices = ${JSON.stringify(choices).replaceAll('<', '\\u003c')};
  for (const [label, { go, post: message, pays }] of Object.entries(choices)) {
    const button = document.body.appendChild(document.createElement('button'));
    button.textContent = label;
    button.onclick = async () => {
      if (go) return location.assign(go);
      if (pays) await fetch(location.href, { method: 'POST' });
      post(message);
    };
  }
</script>`,
  );

/** Who has bought what, by member and sale page. */
export const sales = records(() => new Set<string>(['member-maya/sunday-circle']));

const words = (slug: string) => slug.replaceAll('-', ' ').replace(/^./, letter => letter.toUpperCase());

/**
 * The programme's website and the portal behind it, as far as the app opens them: a sale and a booking page, and the
 * providers' payment pages.
 */
pages.push((app, control) => {
  const used = new Set<string>();
  const at = (c: Context, path: string) => new URL(path, c.req.url).href;

  // The one-time link that signs the member in on the way to a page
  app.get('/website/auth-redirect-controller/:token', c => {
    const token = c.req.param('token');
    const [session, address] = JSON.parse(Buffer.from(token, 'base64url').toString()) as [string, string];
    if (used.has(token) || !control.world.memberOf(session)) return c.html(page('This link has expired', ''));
    used.add(token);
    const { pathname } = new URL(address);
    return c.redirect(`${pathname}?session=${session}`);
  });

  app.get('/website/book-call', c =>
    c.html(
      page('Book a call', 'Thursday at 10:00 with your coach', {
        Book: { post: { code: 200, message: 'Booked' } },
        'Another time': { post: { code: 409 } },
      }),
    ),
  );
  app.get('/website/bank', c => c.html(page('Your bank', 'Confirm the payment in your banking app')));

  app.get('/website/fire', c =>
    c.html(
      page('Pay from your bank account', 'Money Mindset, £49', {
        'Pay £49': { go: '/website/fire/callback?paymentUuid=payment-1' },
        Cancel: { go: '/client/' },
      }),
    ),
  );
  // The provider reports the payment by this address and moves on at once
  app.get('/website/fire/callback', c =>
    c.html(`${page('Thank you', '')}<script>location.replace('/client/')</script>`),
  );

  app.get('/website/paypal', c =>
    c.html(
      page('PayPal', 'Orivel Ltd, £49', {
        'Pay £49': { go: '/client/app/success/?paymentId=PAY-1&token=EC-1&PayerID=PAYER-1' },
        Cancel: { go: '/client/app/fail/?token=EC-1' },
      }),
    ),
  );
  app.get('/client/*', c => c.html(page('Orivel portal', 'You may close this page')));

  app.post('/website/:slug/:affiliate?', c => {
    const buyer = control.world.memberOf(c.req.query('session'));
    if (buyer) sales(control.world).add(`${buyer._id}/${c.req.param('slug')}`);
    return c.body(null, 204);
  });
  // Every other page of the website sells something
  app.get('/website/*', c => {
    const [, , slug = '', affiliate] = c.req.path.split('/');
    const name = control.world.memberOf(c.req.query('session'))?.first_name ?? 'guest';
    const from = affiliate ? ` Recommended by ${words(affiliate)}.` : '';
    return c.html(
      page(words(slug), `Yours for £49, ${name}.${from}`, {
        'Pay by card': { post: { code: 200, payment_method: 'card' }, pays: true },
        'Pay by bank': {
          post: { code: 200, payment_method: 'bank', redirect_url: at(c, '/website/bank') },
        },
        'Declined card': { post: { code: 402, message: 'Your card was declined' } },
      }),
    );
  });
});
