import type { ComponentType } from 'react';

/** A screen that a feature serves under a route name. */
export interface IRoute {
  name: string;
  Component: ComponentType;
}

let installed: readonly IRoute[] = [];

/** The features' screens are handed over once at start, so that navigation knows no feature. */
export const installRoutes = (routes: readonly IRoute[]): void => void (installed = routes);
export const installedRoutes = (): readonly IRoute[] => installed;
