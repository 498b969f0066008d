import { networkInterfaces } from 'node:os';

import { people } from './people.ts';
import { startServer } from './server/http.ts';

/**
 * The stand-in for the application server, for development and tests. `PORT` chooses its port, 0 any free one;
 * with `METRO_PORT` it shows the app as Metro builds it, without it the browser build.
 */
const port = await startServer(Number(process.env['PORT'] ?? 4000), {
  metroPort: Number(process.env['METRO_PORT']),
});
console.log(`\nOrivel runs at http://localhost:${port}`);
console.log(`The SMS and e-mails that it would send: http://localhost:${port}/messages`);

if (!process.env['CI']) {
  const address = Object.values(networkInterfaces())
    .flat()
    .find(one => one?.family === 'IPv4' && !one.internal);
  if (address) console.log(`For a phone in this network: http://${address.address}:${port}`);
  console.log('\nSeed members (password "Orivel123"), each with a link that opens the app signed in:');
  for (const person of people)
    console.log(
      `  ${person.email.padEnd(28)} http://localhost:${port}/start/${person.first_name.toLowerCase()}`,
    );
}
