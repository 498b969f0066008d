import { pages } from '../server/pages.ts';
import { messages } from './codes.ts';
import { identities, type Provider, tokenFor } from './identities.ts';

const safe = (text: string) => text.replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`);

const page = (title: string, content: string) => `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<style>
  body { margin: 0 auto; max-width: 420px; padding: 24px; background: #141717; color: #fff; font: 15px/1.5 system-ui }
  h1 { font-size: 20px } p { color: #c0c0c0 }
  li, button { display: block; box-sizing: border-box; width: 100%; margin: 10px 0; padding: 14px 16px;
    border: 1px solid #414552; border-radius: 12px; background: #18181b; color: inherit; font: inherit; text-align: left }
  button:hover { border-color: #e4c073 } small { display: block; color: #a6a4a0 } ul { padding: 0 }
</style><h1>${title}</h1>${content}`;

pages.push((app, control) => {
  control.commands['messages'] = () => messages(control.world);

  /** What the programme would have sent by SMS and e-mail. */
  app.get('/messages', c => {
    const rows = messages(control.world).map(
      ({ to, text, at }) =>
        `<li>${safe(text)}<small>to ${safe(to)}, ${at.toLocaleTimeString('en-GB')}</small></li>`,
    );
    const content = rows.length > 0 ? `<ul>${rows.join('')}</ul>` : '<p>Nothing has been sent yet.</p>';
    return c.html(page('Sent messages', content));
  });

  /** Stands for the account chooser of Google or Apple. */
  app.get('/identities/:provider', c => {
    const provider = c.req.param('provider') as Provider;
    const people = identities[provider];
    if (!people) return c.notFound();
    const rows = people.map(person => {
      const { id, firstName, lastName, email } = person;
      const identityToken = tokenFor(provider, person);
      const identity =
        provider === 'google'
          ? { type: provider, firstName, lastName, email, identityToken }
          : { user: id, fullName: { givenName: firstName, familyName: lastName }, email, identityToken };
      const name = [firstName, lastName].filter(Boolean).join(' ') || 'No name';
      return `<button data-identity="${safe(JSON.stringify(identity))}">${safe(name)}<small>${safe(email)}</small></button>`;
    });
    const script = `for (const button of document.querySelectorAll('button'))
      button.onclick = () => opener?.postMessage(JSON.parse(button.dataset.identity), location.origin)`;
    const title = `Choose ${provider === 'google' ? 'a Google' : 'an Apple'} account`;
    const hint = '<p>These test identities stand for the real sign-in.</p>';
    return c.html(page(title, `${hint}${rows.join('')}<script>${script}</script>`));
  });
});
