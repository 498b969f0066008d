import { htmlPage, pages, safe } from '../server/pages.ts';

pages.push(app => {
  /** Stands for Google's consent to use a calendar: each permission can be left out. */
  app.get('/google-calendar', c => {
    const scopes = ['userinfo.email', 'calendar', 'calendar.events'].map(
      scope =>
        `<p><label><input type="checkbox" checked value="https://www.googleapis.com/auth/${scope}"> ${scope}</label></p>`,
    );
    const people = ['Maya Hart|maya.hart@mail.example', 'Maya at work|maya@studio.example'].map(person => {
      const [name = '', email = ''] = person.split('|');
      return `<button data-code="${safe(person)}">${safe(name)}<small>${safe(email)}</small></button>`;
    });
    const script = `for (const button of document.querySelectorAll('button'))
      button.onclick = () => opener?.postMessage({
        scopes: [...document.querySelectorAll('input:checked')].map(box => box.value),
        serverAuthCode: button.dataset.code,
      }, location.origin)`;
    return c.html(
      htmlPage('Allow your calendar', `${scopes.join('')}${people.join('')}<script>${script}</script>`),
    );
  });
});
