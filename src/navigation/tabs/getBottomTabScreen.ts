import type { ComponentType } from 'react';

import { SCREENS } from '@/core/navigation/screenNames';

import { getMappedTab, type IRoute } from '../routeTable';
import { Home, type ITabFigureProps, Shop } from './TabBarIcon';

interface IBottomTabScreen {
  getComponent: IRoute['getComponent'];
  /** Drawn when the back end gives no picture. */
  Icon?: ComponentType<ITabFigureProps>;
}

/** Several tabs can show the same screen, each with parameters of its own. */
function screenOf(tab: string): string {
  if (tab === 'Shop_WITH_CATEGORIES') return SCREENS.SHOP;
  return tab === SCREENS.BOTTOM_TAB_WEBPAGE || tab.startsWith('WEBPAGE-') ? SCREENS.WEBPAGE : tab;
}

const ICONS: Readonly<Record<string, IBottomTabScreen['Icon']>> = { [SCREENS.HOME]: Home, [SCREENS.SHOP]: Shop };

/** What fills a tab; nothing for a name that no screen serves. */
export function getBottomTabScreen(name: string): IBottomTabScreen | undefined {
  const screen = screenOf(name);
  const getComponent = getMappedTab(screen);
  return getComponent && { getComponent, Icon: ICONS[screen] };
}
