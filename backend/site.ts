import type { Hono } from 'hono';

import type { Brand } from './data/brands.ts';

/** What a feature gets to serve its part of a brand's back end. */
export interface Site {
  brand: Brand;
  /** Takes the feature's routes, without the "/portal" that all begin with. */
  api: Hono;
  /** Takes the pages of the brand's web site, which the app shows in a web view. */
  pages: Hono;
  /**
   * What features know together (the carts, the customers), made by the first that asks: `shared(newCarts)`.
   * What one feature alone remembers is a variable inside its function. Nothing is kept at module level.
   */
  shared: <T>(make: () => T) => T;
}

export type Feature = (site: Site) => void;

export function createShared(): Site['shared'] {
  const made = new Map<() => unknown, unknown>();
  return <T>(make: () => T) => {
    if (!made.has(make)) made.set(make, make());
    return made.get(make) as T;
  };
}
