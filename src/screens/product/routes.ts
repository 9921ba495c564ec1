import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

export const routes: readonly IRoute[] = [
  {
    name: 'ProductPage',
    getComponent: lazyScreen(() => import('./page/Product').then(({ Product }) => Product)),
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
    header: { haveBackIcon: true },
  },
];
