import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';
import { loadWidgets } from '@/widgets/lazyWidget';
import { getPageWidgets, type IWidgetTable } from '@/widgets/widgetTable';

export const routes: readonly IRoute[] = [
  {
    name: 'ProductPage',
    getComponent: lazyScreen(async () => {
      const page = import('./page/Product');
      // What nearly every page begins with comes in the same round.
      const { IMAGE_GALLERY, VARIANTS } = getPageWidgets('PDPWidgetMap');
      void loadWidgets({ IMAGE_GALLERY, VARIANTS } as IWidgetTable);
      return (await page).Product;
    }),
    header: { haveBackIcon: true, topIcons: ['SEARCH', 'CART'] },
  },
  {
    name: 'ImageSlideShow',
    getComponent: lazyScreen(() =>
      import('./media/ImageSlideShowScreen').then(({ ImageSlideShowScreen }) => ImageSlideShowScreen),
    ),
    otherOptions: { headerShown: false },
  },
  {
    name: 'FullScreenVideo',
    getComponent: lazyScreen(() => import('./media/FullScreenVideo').then(({ FullScreenVideo }) => FullScreenVideo)),
    otherOptions: { headerShown: false },
  },
  {
    name: 'PDPImageGallery',
    getComponent: lazyScreen(() => import('./media/PDPImageGallery').then(({ PDPImageGallery }) => PDPImageGallery)),
    header: { title: 'Customer Photos', haveBackIcon: true },
  },
];
