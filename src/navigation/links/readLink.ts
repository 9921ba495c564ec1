import { isNotNil, mapValues, pickBy } from 'es-toolkit';

import { screenBehind } from '@/core/navigation/namedRoute';
import type { Destination } from '@/core/navigation/routeParams';
import { CONSULT_AREA, SCREENS } from '@/core/navigation/screenNames';
import { anyRecord, type Shape } from '@/core/shape';

import { getRoute, type LinkFields, type ReadLink } from '../routeTable';
import type { INavigationTarget } from '../state';

/** Where a link leads that names a route. Each route says for itself what may reach it. */
export const readLink: ReadLink = (name, fields) => {
  if (name === CONSULT_AREA) return { name };
  const route = typeof name === 'string' ? getRoute(screenBehind(name)) : undefined;
  if (!route || route.links === 'closed') return undefined;
  if (typeof route.links === 'function') {
    const found = route.links(fields, readLink);
    // Several tabs may show the screen, each with an address of its own.
    return found?.name === route.name ? ({ ...found, name } as Destination) : found;
  }
  const shapes = route.links as Readonly<Record<string, Shape<unknown>>>;
  const params = pickBy(
    mapValues(shapes, (shape, field) => shape(fields[field])),
    isNotNil,
  );
  return { name, params } as Destination;
};

/** For a target that the rules have found. A screen inside another one gets the fields. */
export const readTarget = ({ screen, nestedScreen, ...fields }: INavigationTarget): Destination | undefined =>
  readLink(screen, nestedScreen ? { ...fields, screen: nestedScreen } : fields);

/** The form in which the launch keeps it: a tab's own parameters stand beside the tab's name. */
export function targetOf({ name, params }: Destination): INavigationTarget {
  const { screen: nestedScreen, ...fields }: LinkFields = { ...params };
  return {
    ...(name === SCREENS.ROOT ? anyRecord(fields.params) : fields),
    screen: name,
    ...(typeof nestedScreen === 'string' && { nestedScreen }),
  };
}
