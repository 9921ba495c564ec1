import { once } from 'node:events';
import { createServer, type Server } from 'node:net';

async function listen(port: number): Promise<Server | null> {
  const server = createServer().listen(port).unref();
  return once(server, 'listening').then(
    () => server,
    () => null,
  );
}

export async function isFree(port: number): Promise<boolean> {
  const probe = await listen(port);
  probe?.close();
  return probe !== null;
}

/** Nobody else gets it from here, though it may take its user seconds to listen: until we end, we hold another one for it. */
export async function freePortFrom(port: number): Promise<number> {
  const hold = await listen(port + 500);
  if (hold && (await isFree(port))) return port;
  hold?.close();
  return freePortFrom(port + 1);
}
