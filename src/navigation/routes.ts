import { BaseScreen } from './first-screen/BaseScreen';
import { lazyScreen } from './lazyScreen';
import type { IRoute } from './routeTable';
import { BottomTabs } from './tabs/BottomTabs';

/** The screens that navigation itself serves. */
export const routes: readonly IRoute[] = [
  { name: 'BaseScreen', getComponent: () => BaseScreen, otherOptions: { headerShown: false } },
  {
    name: 'BaseScreenProcessing',
    getComponent: lazyScreen(() =>
      import('./first-screen/BaseScreenProcessing').then(({ BaseScreenProcessing }) => BaseScreenProcessing),
    ),
    otherOptions: { headerShown: false },
  },
  { name: 'Root', getComponent: () => BottomTabs, otherOptions: { headerShown: false } },
];
