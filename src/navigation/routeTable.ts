import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import { type ComponentType, createElement } from 'react';

import type { IScreenConfig } from '@/config/appConfig';
import { installRouteNames } from '@/core/navigation/namedRoute';
import type { Destination, ParamsOf, RouteName, RouteParamList } from '@/core/navigation/routeParams';
import type { Shape } from '@/core/shape';

import { LoginGate } from './LoginGate';

/**
 * Parameters come from links and server data too: a screen reads them as unknown. It may stand in the tabs, so it
 * dispatches `RouteActions` for what only a stack can do.
 */
export interface IScreenProps {
  navigation: NavigationProp<RouteParamList>;
  route: RouteProp<ParamListBase>;
}

type GetScreen = () => ComponentType<IScreenProps>;

/** What a link says: texts, and numbers and flags from the link service. */
export type LinkFields = Readonly<Record<string, unknown>>;

/** Where a link leads that names this route; nothing where no link may lead. */
export type ReadLink = (name: unknown, fields: LinkFields) => Destination | undefined;

/** Of the route's parameters. */
type Fields<Name extends RouteName> =
  ParamsOf<Name> extends undefined ? Record<string, never> : NonNullable<ParamsOf<Name>>;

/** By the shape that makes of a link's text what the field is. */
type FieldShapes<Params> = { readonly [Field in keyof Params]?: Shape<Params[Field]> };

interface IRouteOf<Name extends RouteName> extends IScreenConfig {
  name: Name;
  /** An iPhone has no back key. */
  header?: IScreenConfig['header'] & { haveBackIcon: true };
  /** Called when the screen first shows. A `lazyScreen`, unless every launch shows it. */
  getComponent: GetScreen & {
    /** Fetches a lazy screen's code ahead. Never rejects. */
    load?: () => Promise<unknown>;
  };
  /** A guest gets the login first. */
  needsLogin?: true;
  /** Where the route can stand; "stack" when nothing is said. The back end decides which tabs there are. */
  place?: 'stack' | 'tab' | 'both';
  /**
   * Anybody can make a link. This names the parameters that one may set, or says where it leads in place of this route,
   * or that none opens it.
   */
  links: 'closed' | FieldShapes<Fields<Name>> | ((fields: LinkFields, readLink: ReadLink) => Destination | undefined);
  /** The parameters that make it another page, put on top. Without them the open one changes. */
  identity?: readonly (keyof Fields<Name>)[];
}

/** A screen that a feature serves under a route name. */
export type IRoute = { [Name in RouteName]: IRouteOf<Name> }[RouteName];

let screenRegistry: ReadonlyMap<string, IRoute> = new Map();

function behindLogin(route: IRoute): IRoute {
  const { getComponent } = route;
  const GatedScreen = (props: IScreenProps) => createElement(LoginGate, null, createElement(getComponent(), props));
  return { ...route, getComponent: Object.assign(() => GatedScreen, { load: getComponent.load }) };
}

/** The features' screens are handed over once at start, so that navigation knows no feature. */
export function installRoutes(routes: readonly IRoute[]): void {
  screenRegistry = new Map(routes.map((route) => [route.name, route.needsLogin ? behindLogin(route) : route]));
  installRouteNames(screenRegistry.keys());
}

/** Wherever the route stands. */
export const getRoute = (name: string): IRoute | undefined => screenRegistry.get(name);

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
