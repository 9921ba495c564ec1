import type { IRoute } from '@/navigation/routeTable';

import { ContactSync } from './contact-sync/ContactSync';
import { ContactSyncLoaderScreen } from './contact-sync/ContactSyncLoader';
import { HomeFeed } from './HomeFeed';

export const routes: readonly IRoute[] = [
  { name: 'Home', place: 'tab', getComponent: () => HomeFeed },
  { name: 'ContactSync', getComponent: () => ContactSync, header: { title: 'Your contacts', haveBackIcon: true } },
  {
    name: 'ContactSyncLoader',
    getComponent: () => ContactSyncLoaderScreen,
    otherOptions: { headerShown: false, presentation: 'transparentModal', animation: 'fade' },
  },
];
