import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import type { ComponentType } from 'react';

import type { IScreenConfig } from '@/config/appConfig';
import type { RouteName } from '@/core/navigation/screenNames';

/**
 * Parameters come from links and server data too: a screen reads them as unknown. It may stand in the tabs, so it
 * dispatches `StackActions` for what only a stack can do.
 */
export interface IScreenProps {
  navigation: NavigationProp<ParamListBase>;
  route: RouteProp<ParamListBase>;
}

type GetScreen = () => ComponentType<IScreenProps>;

/** A screen that a feature serves under a route name. */
export interface IRoute extends IScreenConfig {
  name: RouteName | 'Gallery';
  /** Called when the screen first shows. A `lazyScreen`, unless every launch shows it. */
  getComponent: GetScreen & {
    /** Fetches a lazy screen's code ahead. Never rejects. */
    load?: () => Promise<unknown>;
  };
  /** Where the route can stand; "stack" when nothing is said. The back end decides which tabs there are. */
  place?: 'stack' | 'tab' | 'both';
}

let screenRegistry: ReadonlyMap<string, IRoute> = new Map();

/** The features' screens are handed over once at start, so that navigation knows no feature. */
export function installRoutes(routes: readonly IRoute[]): void {
  screenRegistry = new Map(routes.map((route) => [route.name, route]));
}

/** What a stack shows under a route name; nothing for a name that no screen serves. */
export function getMappedScreen(name: string): IRoute | undefined {
  const route = screenRegistry.get(name);
  return route?.place === 'tab' ? undefined : route;
}

/** What the bottom bar shows under a route name. */
export function getMappedTab(name: string): GetScreen | undefined {
  const route = screenRegistry.get(name);
  if (!route?.place || route.place === 'stack') return undefined;
  return route.getComponent;
}

/** The built-in screens of the root stack. */
export const navigationScreens = (): readonly IScreenConfig[] =>
  [...screenRegistry.values()].filter(({ place }) => place !== 'tab');
