import { type Sent, text, toggle, table } from '@/core/shape';
import { lazyScreen } from '@/navigation/lazyScreen';
import { ownPage } from '@/navigation/links/ownPage';
import type { IRoute } from '@/navigation/routeTable';

import type { IContactSyncRequest } from './contact-sync/ContactSyncLoader/useContactSyncLoaderScreen';
import { HomeFeed } from './HomeFeed';
import type { IHomeLink } from './HomeFeed/useLinkedPage';

declare module '@/core/navigation/routeParams' {
  interface IRouteParams {
    Home: IHomeLink;
    ContactSync: Sent<typeof import('./contact-sync/ContactSync/useContactSync').params>;
    ContactSyncLoader: IContactSyncRequest;
  }
}

export const routes: readonly IRoute[] = [
  {
    name: 'Home',
    links: { hydrateUser: toggle, openWebView: toggle, redirectURL: ownPage, queries: table(text) },
    place: 'tab',
    getComponent: () => HomeFeed,
  },
  {
    name: 'ContactSync',
    links: { previousScreen: text },
    getComponent: lazyScreen(() => import('./contact-sync/ContactSync').then(({ ContactSync }) => ContactSync)),
    header: { title: 'Your contacts', haveBackIcon: true },
  },
  {
    name: 'ContactSyncLoader',
    links: 'closed',
    getComponent: lazyScreen(
      () => import('./contact-sync/ContactSyncLoader').then(({ ContactSyncLoaderScreen }) => ContactSyncLoaderScreen),
      { isTransparent: true },
    ),
    otherOptions: { headerShown: false, presentation: 'transparentModal', animation: 'fade' },
  },
];
