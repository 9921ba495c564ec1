import type { Page } from 'playwright-core';

import { type Backend, createBackend } from '../backend/app.ts';
import type { Brand } from '../backend/data/brands.ts';
import type { GetApp } from '../scripts/builds.ts';
import { serve, type Server, withApp } from '../scripts/serve.ts';
import { type Customer, goTo, see, tap } from './journey.ts';
import { logIn, logOut } from './login.ts';

/** A running app that closes a screen steps back in the browser's history, which calls off a load that has just begun. */
async function load(page: Page, address: string): Promise<void> {
  try {
    await page.goto(address);
  } catch (error) {
    if (!/ERR_ABORTED|interrupted by another navigation/.test(String(error))) throw error;
    await page.goto(address);
  }
}

/** A customer with back ends of their own, so that none finds what another one left. `leave` ends these. */
export function createCustomer(page: Page, getApp: GetApp, log: (line: string) => void) {
  const backends = new Map<Brand, Backend>();
  const servers = new Map<Brand, Server>();
  function backendOf(brand: Brand): Backend {
    const backend = backends.get(brand) ?? createBackend({ brand, log });
    backends.set(brand, backend);
    return backend;
  }

  const customer: Customer = {
    page,
    backend: async (brand) => backendOf(brand),
    async open(brand, path = '/') {
      const server = servers.get(brand) ?? (await serve(withApp(await getApp(brand), backendOf(brand).fetch)));
      servers.set(brand, server);
      await load(page, server.origin + path);
    },
    logIn: (who) => logIn(page, typeof who === 'string' ? { phoneNumber: who } : who),
    logOut: () => logOut(page),
    goTo: (route, params) => goTo(page, route, params),
    see: (text) => see(page, text),
    tap: (text) => tap(page, text),
  };
  return { customer, leave: () => servers.forEach((server) => server.close()) };
}
