/*
 * Feeds `readBottomTabs` with configurations, good and bad, and compares the names of the tabs and
 * the first one. The route table is module state, so the routes have to be installed before any
 * case runs.
 */
import type { IBottomTab, IBottomTabConfig } from '@/config/appConfig';

import { installRoutes, type IRoute } from '../routeTable';
import { readBottomTabs } from './readBottomTabs';

const Page = () => null;
const serve = (name: IRoute['name'], more: Partial<IRoute> = {}) =>
  ({ name, links: {}, getComponent: () => Page, ...more }) as IRoute;

// "Cart" has no `place` and so counts as a stack screen, which cannot fill a tab. "Reels" is left
// out to stand for a name that no screen serves.
beforeAll(() =>
  installRoutes([
    serve('Home', { place: 'tab' }),
    serve('Shop', { place: 'tab' }),
    serve('WebPage', { place: 'both' }),
    serve('Cart'),
  ]),
);

const enabled = (...names: string[]): IBottomTab[] => names.map((name) => ({ name, isEnable: true }));
/**
 * Two entries that are no records, one without a name and one whose name is a number.
 */
const broken = [null, 'Shop', { isEnable: true }, { name: 7, isEnable: true }] as unknown as IBottomTab[];

// The first tab is the one asked for if it shows, else "Home", else the first in the list. Asked
// for "Cart" among "Shop" and "Home" it is "Home", though "Shop" comes first.
test.each<[string, IBottomTabConfig | null | undefined, string[], string]>([
  ['the built-in tabs for no configuration', undefined, ['Home', 'Shop'], 'Home'],
  ['the built-in tabs for no list', null, ['Home', 'Shop'], 'Home'],
  ['the built-in tabs for none it knows', { initialRoute: 'Reels', tabs: enabled('Reels') }, ['Home', 'Shop'], 'Home'],
  ['only what is enabled by name', { tabs: [...enabled('Home'), { name: 'Shop' }] }, ['Home'], 'Home'],
  ['only what can be a tab', { tabs: enabled('Cart', 'Reels', 'Shop') }, ['Shop'], 'Shop'],
  ['no entry twice', { tabs: enabled('Home', 'Shop', 'Home') }, ['Home', 'Shop'], 'Home'],
  ['no broken entry', { tabs: [...broken, ...enabled('Home')] }, ['Home'], 'Home'],
  ['the first tab asked for', { initialRoute: 'Shop', tabs: enabled('Home', 'Shop') }, ['Home', 'Shop'], 'Shop'],
  ['a first tab that is none', { initialRoute: 'Cart', tabs: enabled('Shop', 'Home') }, ['Shop', 'Home'], 'Home'],
])('shows %s', (_, config, names, initialRoute) => {
  const shown = readBottomTabs(config);
  expect(shown.tabs.map(({ name }) => name)).toEqual(names);
  expect(shown.initialRoute).toBe(initialRoute);
});

// Doubles are dropped by the configured name, not by the screen behind it, so all four entries
// stay.
test('tabs of several names share a screen', () => {
  const names = ['WEBPAGE-TRACKER', 'BottomTabWebPage', 'WebPage', 'Shop_WITH_CATEGORIES'];
  const { tabs } = readBottomTabs({ tabs: enabled(...names) });
  expect(tabs.map(({ getComponent }) => getComponent())).toEqual(names.map(() => Page));
});
