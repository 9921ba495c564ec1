import type { Sent } from '@/core/shape';
import type { section } from '@/lumo/src/components/common/Section/shape';
import type { homePageName } from '@/screens/product/content/HomePageName';
import type { mediaBannerWithCTA } from '@/shared/home/MediaBannerWithCTA/shape';
import type { categoryPallette } from '@/widgets/common/CategoryPallette/shape';

import { productRecord } from '../../productRecord.ts';
import { BRANDS, categoryName } from '../brands.ts';
import { contactOffer } from '../home/contacts.ts';
import { kitBanner } from '../kitBanner.ts';
import { PRODUCTS } from '../products.ts';
import { TESTIMONIALS } from '../testimonials.ts';
import { isShowpiece, type PagePart, type PageVisit, type PageWidget } from './pagePart.ts';

const openShop = (category: string) => ({ path: 'Shop', category });

/** A kit's page ends like a small shop. */
function shopOf({ brand, product, origin }: PageVisit): PageWidget[] {
  const picture = (file: string) => `${origin}/images/${file}.svg`;
  const contents = PRODUCTS[brand].filter(({ sku }) => product.contents.includes(sku));
  const callToAction = (ctaText: string, image: string, actionData: object) => ({
    state: { ctaText, ctaImageUrl: picture(image), action: 'APP_NAV', actionData },
  });
  return [
    {
      type: 'SECTION',
      ...({ title: 'In this kit', subtext: 'Each is sold by itself, too.' } satisfies Sent<typeof section>),
    },
    {
      type: 'GRID',
      GridItem: 'PRODUCT_CARD',
      data: contents.map((it) => productRecord(it, origin)),
      from: 'In this kit',
    },
    {
      type: 'SLIDER',
      sectionData: { title: 'In their words' },
      data: {
        Slide: 'TESTIMONIAL',
        sliderData: Object.keys(TESTIMONIALS).map((key) => ({ image: picture(`testimonials/${key}`) })),
      },
    },
    {
      type: 'HOME_PAGE_NAME',
      ...({
        heading: 'Not quite your kit?',
        subHeading: 'Put one together',
        subText: 'Kits cost less',
      } satisfies Sent<typeof homePageName>),
    },
    {
      type: 'CAROUSEL_MEDIA_BANNERS',
      ...({
        aspectRatio: 2.05,
        hideBullets: true,
        data: [kitBanner(origin, 'PDP')],
      } satisfies Sent<typeof mediaBannerWithCTA>),
    },
    {
      type: 'CATEGORY_PALLETTE',
      ...({
        header: { title: 'Shop by category' },
        data: Object.keys(BRANDS[brand].categories)
          .slice(0, 3)
          .map((category) => ({
            categoryName: categoryName(category),
            image: {
              src: productRecord(
                PRODUCTS[brand].find((it) => it.category === category)!,
                origin,
              ).image,
            },
            cta: { actionName: 'APP_NAV', params: openShop(category) },
          })),
      } satisfies Sent<typeof categoryPallette>),
    },
    {
      type: 'GENERIC_CTA_GRID',
      data: {
        ctaCardData: [
          callToAction('Ask a doctor', 'doctor', { path: 'SecondOpinion' }),
          callToAction('See the shop', `products/${product.category}/${product.family}`, openShop(product.category)),
        ],
      },
    },
    { type: 'INFO_BANNER', data: { infoCards: [contactOffer(brand, origin)], source: 'PDP' } },
  ];
}

/** Widgets that the home page has too. */
export const homeWidgets: PagePart = (visit) => ({
  widgets: [
    ...(visit.product.contents.length > 0 ? shopOf(visit) : []),
    isShowpiece(visit) && {
      type: 'CONTACT_SYNC_LAZY_SKELTON',
      data: { apiConfig: { url: 'user/synced-contacts-widgets' } },
    },
  ],
});
