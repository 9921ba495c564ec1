import { lazyScreen } from '@/navigation/lazyScreen';
import type { IScreenProps } from '@/navigation/routeTable';

import { readShopParams } from './shopChoice';

// A customer has one of the two, and loads only that one.
const WithCategories = lazyScreen(() =>
  import('./ShopWithCategories').then(({ ShopWithCategories }) => ShopWithCategories),
)();
const Widgetized = lazyScreen(() => import('../widgetized').then(({ ShopWidgetizedScreen }) => ShopWidgetizedScreen))();

/** The Shop tab. Its `shopUi` says which of the two shops the customer gets. */
export function ShopScreenToRender(screen: IScreenProps) {
  return readShopParams(screen.route.params).shopUi === 'B' ? (
    <Widgetized {...screen} />
  ) : (
    <WithCategories {...screen} />
  );
}
