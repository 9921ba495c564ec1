import { uniqBy } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { section as sectionShape } from '@/lumo/src/components/common/Section/shape';
import type { mediaBannerWithCTA } from '@/shared/home/MediaBannerWithCTA/shape';
import type { category as categoryCard } from '@/widgets/common/CategoryPallette/shape';
import type { widgetHeader, widgetLayout } from '@/widgets/frames/WidgetLayout/shape';

import { productRecord } from '../../productRecord.ts';
import type { Brand } from '../brands.ts';
import { BRANDS, categoryName } from '../brands.ts';
import { kitBanner } from '../kitBanner.ts';
import type { Product } from '../products.ts';
import { PRODUCTS } from '../products.ts';
import { TESTIMONIALS } from '../testimonials.ts';

const header = (title: string, subtitle?: string) =>
  ({
    title: { text: title, variant: 'heading-sm-bold' },
    subtitle: subtitle ? { text: subtitle, variant: 'body-base-regular' } : undefined,
    layout: { margin: { bottom: subtitle ? 12 : 0 } },
  }) satisfies Sent<typeof widgetHeader>;

const ROOM_ABOVE = { margin: { top: 32 } } satisfies Sent<typeof widgetLayout>;

const section = (identifier: string, title: string, widget: object, titleBottomMargin = 8) => ({
  type: 'SECTION',
  identifier,
  data: { props: { title, config: { titleBottomMargin } } satisfies Sent<typeof sectionShape>, widgets: [widget] },
});

const openShop = (category: string) => ({
  actionName: 'APP_NAV',
  params: { path: 'Root', screen: 'Shop', category },
});

function articles(brand: Brand, origin: string) {
  const [first, second, third] = PRODUCTS[brand];
  const article = (product: Product, title: string, thumbnailTextContent: string) => ({
    id: product.urlKey,
    blogKey: product.urlKey,
    image: `${origin}/images/products/${product.category}/${product.family}.svg`,
    tag: categoryName(product.category),
    title,
    thumbnailTextContent,
  });
  return [
    article(
      first!,
      'What a good routine looks like',
      'Five minutes in the morning, three at night, and a day off each week.',
    ),
    article(
      second!,
      'Three questions for your doctor',
      'Write them down before the call: what, for how long, and what if I forget.',
    ),
    article(
      third!,
      'How to read a label',
      'What stands first is what there is most of. The rest of the story takes two minutes.',
    ),
  ];
}

/** Products, categories and what else leads into the shop. */
export function shopWidgets(brand: Brand, origin: string) {
  const products = PRODUCTS[brand];
  const show = (product: Product) => productRecord(product, origin);
  const sellable = products.filter((it) => !it.isRx && !it.isDiscontinued);
  const favourites = uniqBy(sellable, ({ family }) => family)
    .toSorted((a, b) => b.reviews - a.reviews)
    .slice(0, 5);
  const awaited = sellable.find((it) => it.stock === 0);
  const recommended = sellable.filter((it) => it.category === products[0]!.category && it.stock > 0).slice(0, 4);
  const categories = Object.keys(BRANDS[brand].categories).filter((it) =>
    products.some(({ category }) => category === it),
  );
  const picture = ({ category, family }: Product) => `${origin}/images/products/${category}/${family}.svg`;

  return [
    section('shop-by-category', 'Shop by category', {
      type: 'GRID',
      data: {
        props: {
          GridItem: 'CATEGORY_CARD',
          data: categories.map((category) => ({ category, image: `${origin}/images/categories/${category}.svg` })),
        },
      },
    }),
    {
      type: 'PRODUCT_GRID',
      identifier: 'favourites',
      data: {
        props: {
          widgetData: {
            header: header('Most loved', 'What other customers come back for'),
            layout: ROOM_ABOVE,
            from: 'Most loved',
            data: [...favourites, awaited].flatMap((product) => (product ? [show(product)] : [])),
          },
        },
      },
    },
    {
      type: 'MEDIA_BANNERS',
      identifier: 'own-kit',
      data: {
        props: {
          aspectRatio: 2.05,
          hideBullets: true,
          data: [kitBanner(origin, 'Home')],
        } satisfies Sent<typeof mediaBannerWithCTA>,
      },
    },
    {
      type: 'RECCO_CAROUSEL',
      identifier: 'recommended',
      data: {
        props: {
          widgetData: {
            header: {
              subtitle: {
                text: `For <b>${categoryName(recommended[0]!.subcategory).toLowerCase()}</b>, as you told us`,
              },
            },
            layout: ROOM_ABOVE,
            data: {
              diagnosis: categoryName(recommended[0]!.subcategory),
              from: 'Recommended for you',
              carousel: { loop: true, items: recommended.map(show) },
            },
          },
        },
      },
    },
    {
      type: 'CATEGORY_PALLETTE',
      identifier: 'concerns',
      data: {
        props: {
          widgetData: {
            header: header('What is on your mind?'),
            layout: ROOM_ABOVE,
            data: categories.slice(0, 6).map((category) => {
              const example = products.findLast((it) => it.category === category)!;
              return {
                categoryName: categoryName(example.subcategory),
                description: categoryName(category),
                image: { src: picture(example) },
                cta: openShop(category),
              } satisfies Sent<typeof categoryCard>;
            }),
          },
        },
      },
    },
    section(
      'offers',
      'Kits cost less',
      {
        type: 'CAROUSEL',
        data: {
          props: {
            Slide: 'PROMOTION',
            isFullWidth: true,
            data: products
              .filter(({ contents }) => contents.length > 0)
              .slice(0, 3)
              .map((kit) => ({
                title: `${kit.title} for ₹${kit.discountedPrice}`,
                description: kit.benefit,
                image: picture(kit),
                bgColor: '#FFF6E9',
                ctaButtonText: 'See the kit',
                ctaBgColor: BRANDS[brand].colour,
                action: 'OPEN_PDP',
                actionData: { productKey: kit.urlKey },
              })),
          },
        },
      },
      0,
    ),
    section('voices', 'In a few words', {
      type: 'CAROUSEL_IMAGES',
      data: {
        props: {
          data: {
            autoPlay: true,
            images: Object.entries(TESTIMONIALS).map(([key, { name, lines }]) => ({
              id: key,
              altText: `${name}: ${lines.join(' ')}`,
              image: `${origin}/images/testimonials/${key}.svg`,
            })),
          },
        },
      },
    }),
    section('testimonials', 'In their words', {
      type: 'SLIDER',
      data: {
        props: {
          Slide: 'TESTIMONIAL',
          data: Object.keys(TESTIMONIALS).map((key) => ({ image: `${origin}/images/testimonials/${key}.svg` })),
        },
      },
    }),
    section('articles', 'Good to know', {
      type: 'SLIDER',
      data: { props: { Slide: 'BLOG_CARD', data: articles(brand, origin), widgetId: 'articles' } },
    }),
  ];
}

const UNREADABLE = [null, 7, {}, { sku: {}, title: 12, image: 'no address', pricing: 'free', rating: 5, tag: null }];

/** The same widgets as a back end with a bad day sends them. */
export const BROKEN_SHOP_WIDGETS = [
  { type: 'GRID', identifier: 'broken-products', data: { props: { GridItem: 'PRODUCT_CARD', data: UNREADABLE } } },
  { type: 'GRID', identifier: 'broken-categories', data: { props: { GridItem: 'CATEGORY_CARD', data: UNREADABLE } } },
  { type: 'GRID', identifier: 'broken-grid', data: { props: { GridItem: 'NOBODY', data: 'none' } } },
  {
    type: 'PRODUCT_GRID',
    identifier: 'broken-product-grid',
    data: { props: { widgetData: { header: 'Title', layout: [], data: UNREADABLE, productIds: 'none' } } },
  },
  {
    type: 'RECCO_CAROUSEL',
    identifier: 'broken-recommendations',
    data: {
      props: { widgetData: { header: { subtitle: 3 }, data: { carousel: { items: UNREADABLE, height: 'tall' } } } },
    },
  },
  {
    type: 'CATEGORY_PALLETTE',
    identifier: 'broken-palette',
    data: { props: { widgetData: { header: null, data: [null, { categoryName: {}, image: 'none', cta: 'none' }] } } },
  },
  { type: 'SLIDER', identifier: 'broken-slider', data: { props: { Slide: 'BLOG_CARD', data: UNREADABLE } } },
  { type: 'SLIDER', identifier: 'broken-testimonials', data: { props: { Slide: 'TESTIMONIAL', data: UNREADABLE } } },
  { type: 'SLIDER', identifier: 'unknown-slides', data: { props: { Slide: {}, data: UNREADABLE } } },
  { type: 'CAROUSEL', identifier: 'broken-carousel', data: { props: { Slide: 'PROMOTION', data: UNREADABLE } } },
  { type: 'CAROUSEL_IMAGES', identifier: 'broken-pictures', data: { props: { data: { images: UNREADABLE } } } },
  { type: 'SECTION', identifier: 'broken-section', data: { props: { title: {}, config: 'none' }, widgets: [null] } },
];
