import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { createProbe, propsOf, takeDrawn } from '@testing/widgetProbe';
import { FlatList, Text } from 'react-native';

import { fromDataEntry, type IProductDynamicPageProps, ProductDynamicPage, useProductDynamicPageStore } from '.';
import { installWidgets } from '../../widgetTable';

const Common = createProbe();
const Own = createProbe({ actions: ['onBuy'], context: ['name'] });
const common = fromDataEntry(() => Common);
installWidgets({ TREE: () => Common }, { COMMON: common, BOTH: common });

const pageWidgets = { BOTH: fromDataEntry(() => Own) };
const onBuy = () => undefined;
const page = (props: IProductDynamicPageProps) => (
  <NavigationContainer>
    <ProductDynamicPage pageWidgets={pageWidgets} additionalActions={{ onBuy }} {...props} />
  </NavigationContainer>
);
/** Its fields are the widget's own properties. */
const entry = (title: string) => ({ title }) as object;

beforeEach(takeDrawn);

test('each widget finds its view and its data', async () => {
  const widgets = [
    null,
    { type: 'COMMON', id: 'w1', identifier: 'first' },
    { type: 'COMMON', id: 'w2' },
    { type: 'BOTH', id: 'w3' },
    { type: 'COMMON', id: 'hidden' },
    { type: 'TREE', id: 'w4' },
    { type: 'COMMON', id: 'w5', isLazyLoad: true, supportGenericLazyLoadLoader: true },
    { type: 'COMMON', id: 'w6', isLazyLoad: true },
    { type: 'COMMON', id: 'without data' },
  ];
  const widgetsData = {
    first: entry('by identifier'),
    w1: entry('wrong'),
    w2: entry('by id'),
    w3: entry('own view'),
    hidden: null,
    w4: entry('of a tree'),
    w5: entry('on its way'),
    w6: entry('late'),
  };
  await render(page({ widgets, widgetsData, page: { pageName: 'PDP' }, context: { name: 'Meera', other: 1 } }));
  expect(takeDrawn()).toEqual(['', 'by id', 'by identifier', 'late', 'own view']);
});

test('a page whose data is null shows its widgets without', async () => {
  await render(page({ widgets: [{ type: 'COMMON', id: 'w1' }], widgetsData: null }));
  expect(takeDrawn()).toEqual(['']);
});

test('a widget that failed shows again with other data', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const Price = ({ widgetData }: { widgetData: { data: number } }) => <Text>{widgetData.data.toFixed(2)}</Text>;
  const given = { widgets: [{ type: 'PRICE', id: 'w1' }], pageWidgets: { PRICE: () => Price } };
  const { rerender } = await render(page({ ...given, widgetsData: { w1: { data: null } } }));
  await rerender(page({ ...given, widgetsData: { w1: { data: 5 } } }));
  expect(screen.getByText('5.00')).toBeVisible();
});

test('a widget gets its place and the page’s name, and draws again only for what it declares', async () => {
  const widgets = [
    { type: 'COMMON', id: 'w1' },
    { type: 'BOTH', id: 'w2' },
  ];
  const widgetsData = { w1: entry('common'), w2: entry('own') };
  const pdp = { pageName: 'PDP' } as const;
  const given = { widgets, widgetsData, page: pdp };
  const { rerender } = await render(page({ ...given, context: { name: 'Meera', other: 1 } }));
  expect(propsOf('own')).toEqual({
    index: 1,
    widgetProps: widgets[1],
    widgetData: widgetsData.w2,
    page: pdp,
    title: 'own',
    actions: { onBuy: expect.any(Function) },
    dynamicState: { index: 1, name: 'Meera' },
  });
  takeDrawn();
  await rerender(page({ ...given, context: { name: 'Asha', other: 1 } }));
  expect(takeDrawn()).toEqual(['own']);
});

test.each([
  [{ care: 0 }, 'care', [0]],
  [{ care: 1 }, 'lost', []],
  [undefined, 'care', []],
])('with the places %j the page scrolls to "%s"', async (scrollMap, section, indexes) => {
  const scrollToIndex = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation();
  scrollToIndex.mockClear();
  let scroll: (section: string) => void = () => undefined;
  const renderChildren: IProductDynamicPageProps['renderChildren'] = ({ handleScrollToASection }) => {
    scroll = handleScrollToASection;
    return null;
  };
  await render(page({ widgets: [{ type: 'COMMON' }, { type: 'COMMON' }], scrollMap, renderChildren }));
  scroll(section);
  expect(scrollToIndex.mock.calls.map(([{ index }]) => index)).toEqual(indexes);
});

test('a section that is asked for before the page has it is scrolled to when it comes, once', async () => {
  const scrollToIndex = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation();
  scrollToIndex.mockClear();
  let scroll: (section: string) => void = () => undefined;
  const pageOf = (length: number) =>
    page({
      widgets: Array.from({ length }, () => ({ type: 'COMMON' })),
      scrollMap: { care: 2 },
      renderChildren({ handleScrollToASection }) {
        scroll = handleScrollToASection;
        return null;
      },
    });
  const { rerender } = await render(pageOf(1));
  scroll('care');
  await rerender(pageOf(3));
  await rerender(pageOf(4));
  expect(scrollToIndex.mock.calls.map(([{ index }]) => index)).toEqual([2]);
});

test('whoever opens a page knows when it shows', async () => {
  const isMounted = () => useProductDynamicPageStore.getState().isProductDynamicPageMounted;
  expect(isMounted()).toBe(false);
  await render(page({}));
  expect(isMounted()).toBe(true);
  await screen.unmount();
  expect(isMounted()).toBe(false);
});
