import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

import { HomeFeed } from './HomeFeed';

export const routes: readonly IRoute[] = [
  { name: 'Home', place: 'tab', getComponent: () => HomeFeed },
  {
    name: 'ContactSync',
    getComponent: lazyScreen(() => import('./contact-sync/ContactSync').then(({ ContactSync }) => ContactSync)),
    header: { title: 'Your contacts', haveBackIcon: true },
  },
  {
    name: 'ContactSyncLoader',
    getComponent: lazyScreen(
      () => import('./contact-sync/ContactSyncLoader').then(({ ContactSyncLoaderScreen }) => ContactSyncLoaderScreen),
      { isTransparent: true },
    ),
    otherOptions: { headerShown: false, presentation: 'transparentModal', animation: 'fade' },
  },
];
