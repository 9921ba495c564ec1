import type { ComponentType } from 'react';

import { screenBehind } from '@/core/navigation/namedRoute';
import { SCREENS } from '@/core/navigation/screenNames';

import { getMappedTab, type IRoute } from '../routeTable';
import { Home, type ITabFigureProps, Shop } from './TabBarIcon';

interface IBottomTabScreen {
  getComponent: IRoute['getComponent'];
  /** Drawn when the back end gives no picture. */
  Icon?: ComponentType<ITabFigureProps>;
}

const ICONS: Readonly<Record<string, IBottomTabScreen['Icon']>> = { [SCREENS.HOME]: Home, [SCREENS.SHOP]: Shop };

/** What fills a tab; nothing for a name that no screen serves. */
export function getBottomTabScreen(name: string): IBottomTabScreen | undefined {
  const screen = screenBehind(name);
  const getComponent = getMappedTab(screen);
  return getComponent && { getComponent, Icon: ICONS[screen] };
}
