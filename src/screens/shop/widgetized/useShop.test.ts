import { act, renderHook } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';

import { EVENT_MAP } from '@/utils/analytics';

import { pillOptionsOf, widgetsToShow } from './narrowing';
import { type IShopParams, type IShopWidget, shopPage } from './shape';
import { useShop } from './useShop';

const TAGS = { oil: ['dry', 'cheap'], serum: ['oily', 'dear'], mask: ['dry', 'dear'], comb: undefined };
const widgets = [
  { type: 'IMAGE_SLIDER' },
  { type: 'UNKNOWN' },
  {
    type: 'CATEGORY_PRODUCT_CARD_GRID',
    widgetData: { products: Object.entries(TAGS).map(([sku, tags]) => ({ sku, tags })) },
  },
];
const filter = (key: string, type: string, values: string[]) => ({
  key,
  type,
  options: values.map((value) => ({ label: value, value })),
});
const all = {
  name: 'all',
  widgets,
  filters: [filter('kind', 'multiple', ['dry', 'oily']), filter('price', 'tag', ['dear'])],
};
const hair = { name: 'hair', widgets, subcategories: [{ key: 'dry' }, { key: 'oily' }] };
const skin = { name: 'skin', widgets };

const contentsOf = (shown: readonly IShopWidget[]) =>
  shown
    .flatMap((it) => (it.type === 'IMAGE_SLIDER' ? 'banner' : it.widgetData!.products!.map(({ sku }) => sku)))
    .join(' ');

test.each([
  [{}, 'banner oil serum mask comb', [false, false]],
  [{ kind: ['dry', 'oily'] }, 'banner oil serum mask', [true, false]],
  [{ kind: ['dry'], price: ['dear'] }, 'banner mask', [true, true]],
  [{ size: ['large'], kind: ['of another category'] }, 'banner oil serum mask comb', [false, false]],
])('the filters %j leave "%s", and the pills say so', (applied, contents, selected) => {
  const category = shopPage({ categories: [all] })!.categories[0]!;
  expect(contentsOf(widgetsToShow(category, '', applied))).toBe(contents);
  expect(pillOptionsOf(category.filters, applied).map(({ isSelected }) => isSelected)).toEqual(selected);
});

async function openShop(categories: object[], routeParams: IShopParams = {}) {
  const data = shopPage({ categories });
  const { result, rerender } = await renderHook(useShop, {
    initialProps: { pageData: { data: undefined as typeof data, routeParams } },
  });
  const route = (params: IShopParams) => rerender({ pageData: { data, routeParams: params } });
  await route({ category: '', subcategory: '' });
  await takeEvents();
  return {
    route,
    shows: () => [result.current[0].selectedItemKey, contentsOf(result.current[0].finalWidgetsToRender)],
    tap: async (...names: string[]) => {
      for (const name of names) {
        const [{ leftPaneCategories: bar, compareKey }, { handleOnClick }] = result.current;
        const position = bar.findIndex((entry) => entry[compareKey] === name);
        await act(() => handleOnClick(bar[position]!, position));
      }
    },
  };
}

test('a route chooses before the page has come, and again later; what it doesn’t find is the first', async () => {
  const { route, shows } = await openShop([all, hair], { category: 'hair', subcategory: 'oily' });
  expect(shows()).toEqual(['oily', 'serum']);
  await route({ category: 'hair', subcategory: 'curly' });
  expect(shows()).toEqual(['dry', 'oil mask']);
  await route({ category: 'beard' });
  expect(shows()[0]).toBe('all');
});

test('"View All" returns to the last plain category, and a tap on what is shown is no event', async () => {
  const { shows, tap } = await openShop([all, hair, skin]);
  await tap('all', 'skin', 'hair', 'dry', 'oily', 'back-button');
  expect(shows()[0]).toBe('skin');
  expect(await takeEvents()).toMatchObject([
    [EVENT_MAP.CTA_CLICKED, { source: 'shop category', category: 'skin', filters: '{}' }],
    [EVENT_MAP.CTA_CLICKED, { source: 'shop category', category: 'hair' }],
    [EVENT_MAP.CTA_CLICKED, { source: 'shop subcategory', category: 'hair', subcategory: 'oily' }],
    [
      EVENT_MAP.CTA_CLICKED,
      { source: 'shop subcategory', category: 'hair', subcategory: 'back-button', label: 'View All' },
    ],
  ]);
});

test('"View All" also leads out of a first category that has subcategories, and a tap leads in again', async () => {
  const { shows, tap } = await openShop([hair, skin]);
  await tap('back-button');
  expect(shows()).toEqual(['hair', 'oil serum mask comb']);
  await tap('hair');
  expect(shows()).toEqual(['dry', 'oil mask']);
});
