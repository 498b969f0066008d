import { networkInterfaces } from 'node:os';

import { people } from './people.ts';
import { startServer } from './server/http.ts';

/** The stand-in for the application server, for development and tests: `PORT` chooses its port, 0 any free one. */
const port = await startServer(Number(process.env['PORT'] ?? 4000));
console.log(`Orivel's stand-in server: http://localhost:${port}`);

if (!process.env['CI']) {
  const address = Object.values(networkInterfaces())
    .flat()
    .find(one => one?.family === 'IPv4' && !one.internal);
  if (address) console.log(`From a phone in this network: http://${address.address}:${port}`);
  console.log('\nSeed members (password "Orivel123"), and a link that opens the app signed in:');
  for (const person of people)
    console.log(
      `  ${person.email.padEnd(28)} http://localhost:${port}/start/${person.first_name.toLowerCase()}`,
    );
}
