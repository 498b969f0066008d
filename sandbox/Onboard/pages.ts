import { htmlPage as page, pages, safe } from '../server/pages.ts';
import { messages } from './codes.ts';
import { identities, type Provider, tokenFor } from './identities.ts';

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
