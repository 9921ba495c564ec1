import { BaseScreen } from './first-screen/BaseScreen';
import { BaseScreenProcessing } from './first-screen/BaseScreenProcessing';
import type { IRoute } from './routeTable';
import { BottomTabs } from './tabs/BottomTabs';

/** The screens that navigation itself serves. */
export const routes: readonly IRoute[] = [
  { name: 'BaseScreen', getComponent: () => BaseScreen, otherOptions: { headerShown: false } },
  { name: 'BaseScreenProcessing', getComponent: () => BaseScreenProcessing, otherOptions: { headerShown: false } },
  { name: 'Root', getComponent: () => BottomTabs, otherOptions: { headerShown: false } },
];
