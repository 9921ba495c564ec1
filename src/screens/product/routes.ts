import { type Sent, text } from '@/core/shape';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';
import { loadWidgets } from '@/widgets/lazyWidget';

declare module '@/core/navigation/routeParams' {
  interface IRouteParams {
    ProductPage: Sent<typeof import('./page/Product').productPageParams>;
    ImageSlideShow: Sent<typeof import('./media/ImageSlideShowScreen').parameters>;
    FullScreenVideo: Sent<typeof import('./media/FullScreenVideo/shape').videoParameters>;
    PDPImageGallery: Sent<typeof import('./media/PDPImageGallery').galleryParams>;
  }
}

export const routes: readonly IRoute[] = [
  {
    name: 'ProductPage',
    links: { urlKey: text, source: text },
    identity: ['urlKey'],
    getComponent: lazyScreen(async () => {
      const page = import('./page/Product');
      // What nearly every page begins with comes in the same round.
      void loadWidgets([{ type: 'IMAGE_GALLERY' }, { type: 'VARIANTS' }]);
      return (await page).Product;
    }),
    header: { haveBackIcon: true, topIcons: ['SEARCH', 'CART'] },
  },
  {
    name: 'ImageSlideShow',
    links: 'closed',
    getComponent: lazyScreen(() =>
      import('./media/ImageSlideShowScreen').then(({ ImageSlideShowScreen }) => ImageSlideShowScreen),
    ),
    otherOptions: { headerShown: false },
  },
  {
    name: 'FullScreenVideo',
    links: 'closed',
    getComponent: lazyScreen(() => import('./media/FullScreenVideo').then(({ FullScreenVideo }) => FullScreenVideo)),
    otherOptions: { headerShown: false },
  },
  {
    name: 'PDPImageGallery',
    links: { urlKey: text },
    getComponent: lazyScreen(() => import('./media/PDPImageGallery').then(({ PDPImageGallery }) => PDPImageGallery)),
    header: { title: 'Customer Photos', haveBackIcon: true },
  },
];
