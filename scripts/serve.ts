import { once } from 'node:events';
import type { AddressInfo } from 'node:net';

import { createAdaptorServer } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

/** `env` holds the connection itself. */
type Fetch = (request: Request, env?: object) => Response | Promise<Response>;

export interface Server {
  origin: string;
  close(): void;
}

/** Listens on all interfaces, so that a phone can reach it too. Without a port it takes any free one. */
export async function serve(fetch: Fetch, port = 0): Promise<Server> {
  const server = createAdaptorServer({ fetch });
  server.listen(port);
  await once(server, 'listening');
  return {
    origin: `http://localhost:${(server.address() as AddressInfo).port}`,
    close() {
      server.close();
      if ('closeAllConnections' in server) server.closeAllConnections();
    },
  };
}

/** The built app and its back end under one origin, as the app expects when it isn't told of another. */
export function withApp(folder: string, backend: Fetch): Fetch {
  const site = new Hono<{ Bindings: object }>();
  site.get('*', serveStatic({ root: folder }));
  site.get('/favicon.ico', (c) => c.body(null, 204));
  site.get('*', (c, next) => {
    // One address is the app in a window and the back end's page in a frame: the browser's cache must keep them apart.
    c.header('Vary', 'Sec-Fetch-Dest');
    const isPage = c.req.header('accept')?.includes('text/html') && c.req.header('sec-fetch-dest') !== 'iframe';
    const hasEnding = /\.\w+$/.test(c.req.path);
    return isPage && !hasEnding ? serveStatic({ root: folder, path: 'index.html' })(c, next) : next();
  });
  site.all('*', (c) => backend(c.req.raw, c.env));
  return site.fetch;
}
