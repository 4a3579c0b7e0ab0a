import { createServer } from 'node:net';

/** The port itself, or the next one that nobody listens on. */
export async function freePort(port: number): Promise<number> {
  // Without a host this asks for every address of the machine, so a server on one of them counts as well.
  const isFree = await new Promise<boolean>((resolve) => {
    const probe = createServer()
      .once('error', () => resolve(false))
      .listen(port, () => probe.close(() => resolve(true)));
  });
  return isFree ? port : freePort(port + 1);
}
