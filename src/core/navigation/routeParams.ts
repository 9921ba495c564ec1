/**
 * The app's routes and what each takes. A feature adds its own beside their entries in `routes.ts`, so that a screen
 * that goes takes its name along, and whoever still leads there no longer compiles. `undefined` stands for no parameters.
 */
// eslint-disable-next-line typescript/no-empty-object-type
export interface IRouteParams {}

export type RouteName = keyof IRouteParams;

/** Parameters that may all be missing can be left out as a whole. */
export type RouteParamList = {
  [Name in RouteName]: Record<never, never> extends IRouteParams[Name]
    ? IRouteParams[Name] | undefined
    : IRouteParams[Name];
};

export type ParamsOf<Name extends RouteName> = RouteParamList[Name];

/** Any route, with parameters of its own. */
export type Destination = { [Name in RouteName]: { name: Name; params?: ParamsOf<Name> } }[RouteName];

declare global {
  // eslint-disable-next-line typescript/no-namespace
  namespace ReactNavigation {
    /** Types `useNavigation()`. */
    interface RootParamList extends RouteParamList {}
  }
}
