import { text } from '@/core/shape';

import type { IRoute } from '../routeTable';

type GetId = (page: { params: Readonly<object | undefined> }) => string;

/** Tells the pages of a route apart. A link names by a text what a screen may name by a number. */
export function idOf({ identity }: Pick<IRoute, 'identity'>): GetId | undefined {
  if (!identity) return undefined;
  return ({ params }) => {
    const given: Readonly<Record<string, unknown>> = { ...params };
    return JSON.stringify(identity.map((field) => text(given[field]) ?? ''));
  };
}
