import { isPlainObject } from 'es-toolkit';

import type { Destination } from './routeParams';
import { CONSULT_AREA, SCREEN_NAMES } from './screenNames';

/** All that the back end may name, until the features have handed over their screens. */
let served: ReadonlySet<string> = new Set(Object.values(SCREEN_NAMES));

export const installRouteNames = (names: Iterable<string>): void => void (served = new Set(names));

/** The screen behind a name. Several tabs can show the same one, each with parameters of its own. */
export function screenBehind(name: string): string {
  if (name === 'Shop_WITH_CATEGORIES') return SCREEN_NAMES.SHOP;
  return name === SCREEN_NAMES.BOTTOM_TAB_WEBPAGE || name.startsWith('WEBPAGE-') ? SCREEN_NAMES.WEBPAGE : name;
}

/** The route that a text of the back end names; nothing when no screen has that name. */
export function namedRoute(name: unknown, params?: unknown): Destination | undefined {
  if (typeof name !== 'string' || (name !== CONSULT_AREA && !served.has(screenBehind(name)))) return undefined;
  // What the screen makes of them is its shape's affair.
  return { name, params: isPlainObject(params) ? params : undefined } as Destination;
}
