import { uniqBy } from 'es-toolkit';

import { defaultAppConfig, type IBottomTab, type IBottomTabConfig } from '@/config/appConfig';
import { SCREENS } from '@/core/navigation/screenNames';
import { recordsOf } from '@/lumo/src/utils/serverData';

import { getBottomTabScreen } from './getBottomTabScreen';

function readTab(tab: IBottomTab) {
  const screen = tab.isEnable === true && typeof tab.name === 'string' && getBottomTabScreen(tab.name);
  return screen ? [{ ...tab, ...screen }] : [];
}

const readTabs = (tabs: IBottomTabConfig['tabs']) => uniqBy(recordsOf(tabs).flatMap(readTab), ({ name }) => name);

/** What the back end says of the bottom bar, with the tabs that really show. */
export function readBottomTabs(config: IBottomTabConfig | null | undefined) {
  const { initialRoute, iconSize, tabs } = config ?? {};
  const wantedTabs = readTabs(tabs);
  // Such as when they are those of a newer app. Without any the customer would have nothing to press.
  const shownTabs = wantedTabs.length > 0 ? wantedTabs : readTabs(defaultAppConfig.bottomTabs.tabs);
  const names = shownTabs.map(({ name }) => name);
  return {
    initialRoute: [initialRoute, SCREENS.HOME].find((name) => name && names.includes(name)) ?? names[0] ?? SCREENS.HOME,
    iconSize: typeof iconSize === 'number' ? iconSize : undefined,
    tabs: shownTabs,
  };
}
