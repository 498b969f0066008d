import { type AddressInfo, createServer } from 'node:net';

/** The wanted port, or any free one when something else has it. */
export const freePort = (wanted: number) =>
  new Promise<number>((resolve, reject) => {
    const probe = createServer();
    probe.once('error', () =>
      wanted ? freePort(0).then(resolve, reject) : reject(new Error('no free port')),
    );
    probe.listen(wanted, () => {
      const { port } = probe.address() as AddressInfo;
      probe.close(() => resolve(port));
    });
  });
