import { lazyScreen } from '@/navigation/lazyScreen';
import type { IScreenProps } from '@/navigation/routeTable';

import { readShopParams } from './shopChoice';
import { ShopWithCategories } from './ShopWithCategories';

// The rarer of the two. The other one comes with this file: another step would have its customers wait longer.
const Widgetized = lazyScreen(() => import('../widgetized').then(({ ShopWidgetizedScreen }) => ShopWidgetizedScreen))();

/** The Shop tab. Its `shopUi` says which of the two shops the customer gets. */
export function ShopScreenToRender(screen: IScreenProps) {
  return readShopParams(screen.route.params).shopUi === 'B' ? (
    <Widgetized {...screen} />
  ) : (
    <ShopWithCategories {...screen} />
  );
}
