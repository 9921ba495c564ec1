/*
 * Serves the shop with its two tabs, and a second, later answer for signed-in customers. The first
 * tab holds every product, narrowed by the category and tags that are posted; the second shows
 * bestsellers, kits and, for a known customer, their diagnosis. Widgets are listed apart from
 * their data, and the keys on both sides have to match. The second tab also has an empty place
 * that the lazy route fills under the same names.
 */
import { mapValues, uniq, uniqBy } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { concernSelector as concernShape } from '@/screens/shop/concerns/shape';
import type { stepProgress } from '@/screens/shop/tab/AdditionalHeaderWidgets';
import type { diagnosisCard } from '@/screens/shop/tab/DiagnosisEntrypointWrapper';
import type { productGrid } from '@/screens/shop/tab/productGrid';
import type { lazyPage } from '@/screens/shop/tab/useLazyData';
import type { widgetHeader } from '@/widgets/frames/WidgetLayout/shape';

import { ok } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import { type Brand, BRANDS, categoryName } from '../../data/brands.ts';
import { everywhere } from '../../data/everywhere.ts';
import { type Product, PRODUCTS } from '../../data/products.ts';
import { diagnosisBlock, newDiagnoses } from '../../data/report/diagnosisBlock.ts';
import { mix } from '../../pictures/picture.ts';
import { productRecord } from '../../productRecord.ts';
import { record, textOf } from '../../requests.ts';
import type { Feature } from '../../site.ts';

/**
 * What makes a kit is having contents; no other mark is looked at.
 */
const isKit = ({ contents }: Product) => contents.length > 0;

/** The second level of the first concern. Few troubles have all three, so some choices find nothing. */
const KINDS = [
  { id: 'single', label: 'Single products', fits: (product: Product) => !isKit(product) },
  { id: 'kits', label: 'Kits', fits: isKit },
  { id: 'prescription', label: 'On prescription', fits: ({ isRx }: Product) => isRx },
];

/**
 * Anything but a list counts as nothing chosen.
 */
const idsOf = (ids: unknown): string[] => (Array.isArray(ids) ? ids.map(textOf) : []);

/**
 * Choices within a level widen the result and the levels narrow each other: two troubles and
 * "kits" keep the kits for either trouble. An empty category or level sets no limit, while a kind
 * that isn't in KINDS fits no product.
 */
function narrow(products: readonly Product[], category: string, tags: unknown): Product[] {
  // The tags are a list of lists, troubles first and kinds second. Missing levels become empty,
  // and further ones are ignored.
  const [troubles = [], kinds = []] = Array.isArray(tags) ? tags.map(idsOf) : [];
  return products.filter(
    (product) =>
      (!category || product.category === category) &&
      (troubles.length === 0 || troubles.includes(product.subcategory)) &&
      (kinds.length === 0 || KINDS.some(({ id, fits }) => kinds.includes(id) && fits(product))),
  );
}

/** Two levels, picture tiles and a single choice, in this order. The other concerns have a plain list. */
const SPECIALS = [
  { subconcernTwoLabel: 'Type', subconcernTwo: KINDS.map(({ id, label }) => ({ id, label })) },
  { showSubconcernImageUI: true },
  { isSubconcernSingleSelect: true },
];

/**
 * Concerns stand in the order in which their categories first appear among the products, and
 * SPECIALS goes by that place: the fourth and later get undefined, whose spread adds nothing. The
 * first product of each subcategory lends it its picture.
 */
const concernSelector = (products: readonly Product[], origin: string): Sent<typeof concernShape> => ({
  defaultConcernTab: [{ id: 'all', concern: 'All' }],
  concern: { title: 'What would you like to care for?' },
  filters: uniq(products.map(({ category }) => category)).map((id, place) => ({
    id,
    concern: categoryName(id),
    subconcernLabel: 'Concern',
    subconcern: uniqBy(narrow(products, id, []), ({ subcategory }) => subcategory).map((example) => ({
      id: example.subcategory,
      label: categoryName(example.subcategory),
      image: productRecord(example, origin).image,
    })),
    ...SPECIALS[place],
  })),
});

const header = (text: string): Sent<typeof widgetHeader> => ({ title: { text, variant: 'subheading-bold' } });
/**
 * The identifier is also the id, and is the type unless given. So "kits" can be a PRODUCT_GRID
 * with data of its own, under the key `kits`.
 */
const node = (type: string, identifier = type) => ({ id: identifier, type, identifier });
/**
 * Used by both tabs, each of which gives its own data as TAB_PRODUCT_GRID.
 */
const GRID = { id: 'grid', type: 'PRODUCT_GRID' };

/**
 * The keys are the identifiers of the two nodes in `commonWidgets`, so a widget added here needs a
 * node there.
 */
function commonWidgetsData(brand: Brand, origin: string) {
  // The test opens with the category of the brand's first product, so the order of the products
  // matters here.
  const toTest = { path: 'SelfAssessmentHome', category: PRODUCTS[brand][0]!.category };
  return {
    STEP_PROGRESS_INDICATOR: {
      props: {
        steps: [
          { id: 'choose', label: 'Choose', status: 'active' },
          { id: 'doctor', label: 'Ask a doctor' },
          { id: 'order', label: 'Order' },
        ],
        config: { backgroundColor: mix(BRANDS[brand].colour, '#FFFFFF', 0.08) },
      },
    } satisfies Sent<typeof stepProgress>,
    DIAGNOSIS_ENTRYPOINT: {
      data: {
        cardTitle: 'Not sure what you need?',
        cardSubtitle: 'A few questions, and your report is ready.',
        cardBannerImageUrl: `${origin}/images/people/dr-ananya-rao.svg`,
        cardBorderColor: BRANDS[brand].colour,
        cta: {
          ctaLabel: 'Start the test',
          action: 'APP_NAV',
          actionData: toTest,
        },
      } satisfies Sent<typeof diagnosisCard>,
    },
  };
}

/** The shop with tabs, and what it has for one customer alone. */
export const tabsPage: Feature = ({ api, brand, shared }) => {
  const customers = shared(newCustomers);
  const products = PRODUCTS[brand].filter(({ isDiscontinued }) => !isDiscontinued);
  // Each family is stood for by its first listed member, because the sorting by reviews comes
  // last. If that member is a kit or on prescription, the family is left out.
  const favourites = uniqBy(products, ({ family }) => family)
    .filter((it) => !isKit(it) && !it.isRx)
    .toSorted((a, b) => b.reviews - a.reviews);

  api.post('/page/v3/shop-page', record, (c) => {
    const { origin } = new URL(c.req.url);
    const { category: asked, tags } = c.req.valid('json');
    const category = textOf(asked);
    const show = (list: readonly Product[]) => list.map((product) => productRecord(product, origin));
    // Only this tab follows the category and tags. The selector is built from all the products, so
    // the choices don't shrink once a filter is on.
    const allProducts = {
      widgets: [GRID],
      widgetsData: {
        CONCERNS_SELECTOR: concernSelector(products, origin),
        TAB_PRODUCT_GRID: {
          header: header(category ? `${categoryName(category)} products` : 'Everything we make'),
          from: 'All Products',
          data: show(narrow(products, category, tags)),
        } satisfies Sent<typeof productGrid>,
      },
    };
    const customer = customers.whoAsks(c);
    // Undefined for a guest. Then the node is left out of `widgets`, and JSON drops the undefined
    // CONFIRM_DIAGNOSIS, so no widget is left without data.
    const diagnosis = customer && { data: diagnosisBlock(brand, origin, shared(newDiagnoses).get(customer.id)) };
    // "for-you" has no data here, as the lazy route brings it. The keys of `everywhere` serve both
    // as nodes and as names of the data, so an entry added there shows up in this tab by itself.
    const bestsellers = {
      widgets: [
        { id: 'for-you', isLazyLoad: true, supportGenericLazyLoadLoader: true },
        node('PRODUCT_GRID', 'kits'),
        ...(diagnosis ? [node('CONFIRM_DIAGNOSIS')] : []),
        ...Object.keys(everywhere(origin)).map((type) => node(type)),
        GRID,
      ],
      widgetsData: {
        CONFIRM_DIAGNOSIS: diagnosis,
        ...mapValues(everywhere(origin), (data) => ({ data })),
        kits: {
          header: header('Better together'),
          from: 'Kits',
          data: show(products.filter(isKit).slice(0, 2)),
        } satisfies Sent<typeof productGrid>,
        TAB_PRODUCT_GRID: {
          header: header('Most loved'),
          from: 'Bestsellers',
          data: show(favourites.slice(0, 8)),
        } satisfies Sent<typeof productGrid>,
      },
    };
    return ok(c, {
      tabs: [
        { id: 'all-products', title: 'All Products', pageData: allProducts },
        { id: 'bestsellers', title: 'Bestsellers', pageData: bestsellers },
      ],
      commonWidgets: [node('STEP_PROGRESS_INDICATOR'), node('DIAGNOSIS_ENTRYPOINT')],
      commonWidgetsData: commonWidgetsData(brand, origin),
      page: { pageName: 'Shop' },
    });
  });

  // `customers.only` has to stay in front, as the handler reads the customer from the context
  // without checking for one.
  api.post('/page/v2/lazy', customers.only, record, (c) => {
    // Another page isn't refused, but gets an answer without tabs.
    if (c.req.valid('json').page !== 'shop') return ok(c, { tabs: {} });
    const { origin } = new URL(c.req.url);
    // The same three head the "Most loved" grid, which takes eight from this list.
    const items = favourites.slice(0, 3).map((it) => productRecord(it, origin));
    // A missing or empty first name turns into "you".
    const recommended = {
      header: { subtitle: { text: `Picked for <b>${c.get('customer').firstName || 'you'}</b>` } },
      data: { from: 'Picked for you', carousel: { items } },
    };
    // Three names tie this to the first answer and to its data: `bestsellers` is the tab's id,
    // "for-you" the id of the empty place in it, and "recommended" the key under which the data is
    // found.
    const widgets = { 'for-you': { type: 'RECCO_CAROUSEL', identifier: 'recommended' } };
    return ok(c, { tabs: { bestsellers: { widgets, widgetsData: { recommended } } } } satisfies Sent<typeof lazyPage>);
  });
};
