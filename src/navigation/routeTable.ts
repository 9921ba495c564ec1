import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import type { IScreenConfig } from '@/config/appConfig';
import type { RouteName } from '@/core/navigation/screenNames';

/** Parameters come from links and server data too: a screen reads them as unknown. */
export type IScreenProps = NativeStackScreenProps<ParamListBase>;

/** A screen that a feature serves under a route name. */
export interface IRoute extends IScreenConfig {
  name: RouteName | 'Gallery';
  /** Called when the screen first shows. Its module runs then, and costs nothing at start. */
  getComponent: () => ComponentType<IScreenProps>;
  /** Where the route can stand. The back end decides which tabs there are. */
  place?: 'stack' | 'tab' | 'both';
}

let installed: readonly IRoute[] = [];

/** The features' screens are handed over once at start, so that navigation knows no feature. */
export const installRoutes = (routes: readonly IRoute[]): void => void (installed = routes);
export const installedRoutes = (): readonly IRoute[] => installed;
