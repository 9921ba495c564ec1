import type { Sent } from '@/core/shape';
import type { reel, reelsTestimonial } from '@/screens/product-sections/reviews/ReelsTestimonial/shape';

import { isShowpiece, type PagePart, type PageVisit } from './pagePart.ts';

/** All sizes of a product share their photos, but for the one that names the size. */
export const mediumOf = ({ origin, product: { family, urlKey } }: PageVisit, name: string): string =>
  `${origin}/images/product-media/${name === 'facts' ? urlKey : family}/${name}.svg`;

const videoOf = ({ origin }: PageVisit) => `${origin}/videos/hair-serum.mp4`;

const REELS = [
  ['farah-khan', '12.4k', '<b>Farah</b> tells of her first eight weeks'],
  ['arjun-desai', '8.1k', 'How <b>Arjun</b> made it a habit'],
  ['priya-menon', '5.7k', '<b>Priya</b> had tried five others before'],
] as const;

function reels(visit: PageVisit) {
  const { origin, product } = visit;
  const icon = (name: string) => `${origin}/images/icons/${name}.svg`;
  const toShop = { actionName: 'APP_NAV', params: { path: 'Root', screen: 'Shop' } };
  const videoConfig = {
    video: videoOf(visit),
    shareLink: `${origin}/product/${product.urlKey}`,
    buttonLabel: 'See all products',
    cta: toShop,
  };
  return {
    header: {
      title: { text: 'Real people, real results', variant: 'heading-sm-bold' },
      subTitle: { text: 'Customers tell how it went', variant: 'body-base-regular' },
    },
    commonIconConfig: {
      videoIcon: icon('video-line'),
      playButton: icon('play'),
      viewsIcon: icon('eye-line'),
      shareIcon: icon('share'),
      closeIcon: icon('close'),
      volumeIcon: icon('volume'),
      muteIcon: icon('mute'),
    },
    list: REELS.map(
      ([id, noOfViews, text]) =>
        ({
          id,
          image: mediumOf(visit, `reel-${id}`),
          noOfViews,
          videoConfig,
          description: { text },
          cta: { ...toShop, showCta: true, text: 'Shop now' },
        }) satisfies Sent<typeof reel>,
    ),
  } satisfies Sent<typeof reelsTestimonial>;
}

/** The gallery and customers' videos. */
export const media: PagePart = (visit) => {
  const { product } = visit;
  const names = product.ingredients.length > 0 ? ['pack', 'inside', 'facts'] : ['pack', 'facts'];
  const images = names.map((name) => mediumOf(visit, name));
  const video = isShowpiece(visit) ? [{ url: videoOf(visit), type: 'video' }] : [];
  const stories = reels(visit);
  return {
    fields: { images, firstFoldContent: [...images.map((url) => ({ url })), ...video] },
    widgets: [
      { type: 'IMAGE_GALLERY' },
      isShowpiece(visit) && { type: 'REELS_TESTIMONIALS', data: stories },
      product.isDoctorAdvised && {
        type: 'VIDEO_TESTIMONIALS',
        data: { ...stories, list: stories.list.slice(0, 1), isHorizontal: true, havePadding: true, bgColor: '#F4F4F4' },
      },
    ],
  };
};
