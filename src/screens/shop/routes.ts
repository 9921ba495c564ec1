import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

export const routes: readonly IRoute[] = [
  {
    name: 'Shop',
    place: 'tab',
    getComponent: lazyScreen(() =>
      import('./tab/widgetizedShopScreen').then(({ ShopScreenToRender }) => ShopScreenToRender),
    ),
  },
  {
    name: 'Search',
    place: 'both',
    getComponent: lazyScreen(() => import('./search/SearchScreen').then(({ SearchScreen }) => SearchScreen)),
    otherOptions: { headerShown: false },
  },
  {
    name: 'BuildYourOwnKit',
    getComponent: lazyScreen(() => import('./kit/BuildYourOwnKit').then(({ BuildYourOwnKit }) => BuildYourOwnKit)),
    header: { title: 'Build Your Own Kit', haveBackIcon: true, topIcons: ['CART'] },
  },
];
