import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { PageEntry } from '@testing/pageEntry';
import { createProbe, propsOf, takeDrawn } from '@testing/widgetProbe';
import { FlatList, Text } from 'react-native';

import { logError } from '@/core/errors/logError';
import { needed, record, text } from '@/core/shape';

import { type IProductDynamicPageProps, ProductDynamicPage, useProductDynamicPageStore } from '.';
import { lazyWidget } from '../../lazyWidget';
import { installWidgets } from '../../widgetTable';
import { behindShape } from '../behindShape';

jest.mock('@/core/errors/logError');

const Common = createProbe();
const Own = createProbe({ actions: ['onBuy'], context: ['name'] });
const Apart = createProbe({ context: ['name'] });
installWidgets(
  { COMMON: () => Common, APART: () => Common, BOTH: () => Common },
  { APART: () => Apart, BOTH: () => Apart },
);

const pageWidgets = { BOTH: () => Own };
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
    { type: 'NOBODY', id: 'w4' },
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
    w4: entry('unknown'),
    w5: entry('on its way'),
    w6: entry('late'),
  };
  await render(page({ widgets, widgetsData, page: { pageName: 'PDP' }, context: { name: 'Meera', other: 1 } }));
  expect(takeDrawn()).toEqual(['', 'by id', 'by identifier', 'late', 'own view']);
});

test('a widget that a page no longer has goes, also when another shares its id', async () => {
  const [banner, first, second] = ['banner', 'first', 'second'].map((identifier) => ({
    type: 'COMMON',
    id: identifier === 'banner' ? 'top' : 'text',
    identifier,
  }));
  const widgetsData = { banner: entry('Banner'), first: entry('First'), second: entry('Second') };
  await render(page({ widgets: [banner!, first!, second!], widgetsData }));
  await screen.rerender(page({ widgets: [second!], widgetsData }));
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(['Second']);
});

test('a page whose data is null shows its widgets without', async () => {
  await render(page({ widgets: [{ type: 'COMMON', id: 'w1' }], widgetsData: null }));
  expect(takeDrawn()).toEqual(['']);
});

test.each([
  ['BOTH', 'the page', ['onBuy'], { index: 0 }],
  ['APART', 'all pages of this form', [], { index: 0, name: 'Meera' }],
  ['COMMON', 'everybody', [], { index: 0 }],
])('a widget %s is shown as %s does', async (type, _, actions, dynamicState) => {
  const own = { BOTH: () => createProbe({ actions: ['onBuy'] }) };
  const given = { widgets: [{ type, id: 'w' }], widgetsData: { w: entry('w') }, pageWidgets: own };
  await render(page({ ...given, context: { name: 'Meera' } }));
  expect(Object.keys(propsOf('w')!.actions as object)).toEqual(actions);
  expect(propsOf('w')!.dynamicState).toEqual(dynamicState);
});

test.each([
  ['in its data', { data: { title: 'a', list: [1] } }],
  ['beside its data', { title: 'a', list: [1], data: [2] }],
])('a widget finds its properties %s', async (_, given) => {
  await render(<PageEntry view={Common} {...given} />);
  expect(propsOf('a')).toMatchObject({ list: [1], widgetData: { title: 'a', list: [1] } });
});

const Note = behindShape(record({ title: needed(text) }), ({ title }: { title: string }) => <Text>{title}</Text>);

test.each([
  ['NOTE', Note, { title: 'Note' }, ['Section', 'Note']],
  ['INFO_BANNER', Note, { title: 'Note' }, ['Note']],
  ['NOTE', Note, { title: [] }, []],
  ['NOTE', lazyWidget(async () => Note)(), { title: [] }, []],
])('a title stands only over a widget that shows, and has no frame of its own', async (type, view, data, texts) => {
  await render(
    page({
      widgets: [{ type, id: 'w' }],
      widgetsData: { w: { data, sectionData: { title: 'Section' } } },
      pageWidgets: { [type]: () => view },
    }),
  );
  expect(screen.queryAllByText(/./).map(({ props }) => props.children)).toEqual(texts);
});

test.each([
  [{ identifier: 'own-name' }, 'own-name'],
  [{}, 'LOGGED_SO'],
  [{ type: 'HABIT_CARD', identifier: 'own-name' }, 'HABIT_HOME_PAGE'],
])('a widget of the node %j that fails is logged as %s', async (node, identifier) => {
  jest.spyOn(console, 'error').mockImplementation();
  const Failing = Object.assign(
    () => {
      throw new Error('Broken');
    },
    { nameInLog: 'LOGGED_SO' },
  );
  const pageWidgets = { FAILING: () => Failing, HABIT_CARD: () => Failing };
  await render(page({ widgets: [{ type: 'FAILING', ...node }], pageWidgets }));
  expect(logError).toHaveBeenLastCalledWith(expect.anything(), expect.objectContaining({ identifier }));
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
    widgetData: { title: 'own' },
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
