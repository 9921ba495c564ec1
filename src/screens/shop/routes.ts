import { type Sent, text } from '@/core/shape';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

declare module '@/core/navigation/routeParams' {
  interface IRouteParams {
    Shop: Sent<typeof import('./tab/shopChoice').shopParams> & Sent<typeof import('./widgetized/shape').shopParams>;
    Search: Sent<typeof import('./search/SearchScreen').searchParams>;
    BuildYourOwnKit: Sent<typeof import('./kit/shape').kitParams>;
  }
}

export const routes: readonly IRoute[] = [
  {
    name: 'Shop',
    links: {
      category: text,
      subcategory: text,
      subCategory: text,
      subCategoryTwo: text,
      filters: text,
      apiQueryParams: text,
      shopUi: text,
    },
    place: 'tab',
    getComponent: lazyScreen(() =>
      import('./tab/widgetizedShopScreen').then(({ ShopScreenToRender }) => ShopScreenToRender),
    ),
  },
  {
    name: 'Search',
    links: {},
    place: 'both',
    getComponent: lazyScreen(() => import('./search/SearchScreen').then(({ SearchScreen }) => SearchScreen)),
    otherOptions: { headerShown: false },
  },
  {
    name: 'BuildYourOwnKit',
    links: { byokPageCategory: text, category: text, source: text },
    getComponent: lazyScreen(() => import('./kit/BuildYourOwnKit').then(({ BuildYourOwnKit }) => BuildYourOwnKit)),
    header: { title: 'Build Your Own Kit', haveBackIcon: true, topIcons: ['CART'] },
  },
];
