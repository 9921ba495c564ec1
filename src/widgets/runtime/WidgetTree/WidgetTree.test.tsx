/*
 * Renders whole pages and checks which widgets are drawn, what they are handed and where the page
 * scrolls. Probes take the place of real widgets: `propsOf` looks up what the probe with a title
 * was handed, and `takeDrawn` returns the titles drawn since it was last called. The widget table
 * and the focus nudge store are shared by the tests, so a test that needs a clean start has to
 * make one.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createProbe, propsOf, takeDrawn, widget } from '@testing/widgetProbe';
import { FlatList, Text } from 'react-native';

import { logError } from '@/core/errors/logError';
import { useFocusNudgeStore } from '@/stores/overlays';

import { type IWidgetTreeProps, WidgetTree, WidgetTreeUsingMap } from '.';
import type { IWidgetNode } from '../../types';
import { installWidgets } from '../../widgetTable';

// The boundaries' reports are recorded here instead of being logged, so tests can count them.
jest.mock('@/core/errors/logError');

const Plain = createProbe();
/**
 * `onMissing` is declared but offered by no page here, to show that a widget simply doesn't get
 * it.
 */
const Cart = createProbe({ actions: ['onBuy', 'onMissing'], context: ['isCartUpdating', 'count', 'sectionName'] });
const Broken = () => {
  throw new Error('Bad record');
};
installWidgets({ PLAIN: () => Plain, CART: () => Cart, BROKEN: () => Broken });

/** Pages make their operations anew whenever they draw. */
const tree = (props: IWidgetTreeProps, buy = jest.fn()) => (
  <NavigationContainer>
    <WidgetTree additionalActions={{ onBuy: (sku: string) => buy(sku) }} {...props} />
  </NavigationContainer>
);

// Empties the record of drawings, so a test counts only its own.
beforeEach(takeDrawn);

test('a page shows what it knows, in order; a bad record hides one widget', async () => {
  const pageData = [
    null,
    widget('PLAIN', 'first'),
    widget('NOBODY', 'unknown'),
    { type: 'BROKEN', identifier: 'broken-1', data: null },
    widget('PLAIN', 'last'),
  ];
  // React also prints errors that a boundary has caught. This keeps them out of the test output.
  jest.spyOn(console, 'error').mockImplementation();
  await render(tree({ pageData }));
  // The pattern matches every text that isn't empty, so this one list proves the order and also
  // that nothing else was drawn.
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual(['first', 'last']);
  expect(logError).toHaveBeenCalledWith(
    expect.objectContaining({ message: 'Bad record' }),
    expect.objectContaining({ identifier: 'broken-1' }),
  );
});

test('a widget that failed hides no other that takes its place, and isn’t tried again until then', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // The test before this one logged an error too, and the count below must not include it.
  jest.mocked(logError).mockClear();
  const shelf = (inner: IWidgetNode) => [widget('PLAIN', 'shelf', {}, [inner])];
  const broken = widget('BROKEN', 'broken');
  const { rerender } = await render(tree({ pageData: shelf(broken) }));
  // The shelf is a new record but `broken` is the same object, so the boundary's `drawnFrom` is
  // unchanged and it doesn't try again. The count stays at 1.
  await rerender(tree({ pageData: shelf(broken) }));
  expect(logError).toHaveBeenCalledTimes(1);
  // The healthy widget has the same position, hence the same key and the same boundary, which
  // still remembers the failure. Only the changed node makes it reset.
  await rerender(tree({ pageData: shelf(widget('PLAIN', 'healthy')) }));
  expect(screen.getByText('healthy')).toBeVisible();
});

test('a widget that the page no longer has goes, also when another shares its identifier', async () => {
  const named = (identifier: string, title: string) => ({ ...widget('PLAIN', title), identifier });
  const cards = [named('card', 'first card'), named('card', 'second card')];
  await render(tree({ pageData: [named('banner', 'banner'), ...cards] }));
  // Three rows become one. The banner and the first card go, and the row left must show the second
  // card although both cards have the same identifier.
  await screen.rerender(tree({ pageData: cards.slice(1) }));
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual(['second card']);
});

test('builds for developers name what they can’t draw', async () => {
  process.env.EXPO_PUBLIC_GALLERY = '1';
  await render(tree({ pageData: [widget('NOBODY', 'unknown'), { identifier: 'nothing' }] }));
  // The variable is read while drawing, so it can go once the page is rendered. It is deleted
  // because assigning undefined to it would store the text "undefined", which counts as set.
  delete process.env.EXPO_PUBLIC_GALLERY;
  expect(screen.getByText(/NOBODY/)).toBeVisible();
  expect(screen.getByText(/without a type/)).toBeVisible();
});

test('only the widgets that declare a changed value draw again', async () => {
  // The same array goes into each rerender, so no node changes and only the context or the actions
  // could cause a drawing.
  const pageData = [
    widget('PLAIN', 'around', {}, [widget('PLAIN', 'inside'), widget('CART', 'cart inside')]),
    widget('CART', 'cart'),
  ];
  const { rerender } = await render(tree({ pageData, context: { isCartUpdating: false, name: 'Meera' } }));
  const { onBuy } = propsOf('cart')!.actions as Record<string, (sku: string) => void>;
  expect(takeDrawn()).toHaveLength(4);

  // Only `name` differs, which neither probe declares. `onBuy` is a new function as well, but the
  // steady actions keep that from reaching the widgets.
  await rerender(tree({ pageData, context: { isCartUpdating: false, name: 'Asha' } }));
  expect(takeDrawn()).toEqual([]);

  const buy = jest.fn();
  await rerender(tree({ pageData, context: { isCartUpdating: true, name: 'Asha' } }, buy));
  expect(takeDrawn()).toEqual(['cart', 'cart inside']);
  // This is the function from the first drawing, yet it reaches the `buy` passed last. Widgets may
  // therefore keep an action without it going stale.
  onBuy?.('serum');
  expect(buy).toHaveBeenCalledWith('serum');
});

test('a widget gets its place, its source and what it declares, and its own properties win', async () => {
  const inner = [widget('PLAIN', 'inner')];
  const onShelf = [widget('CART', 'one'), widget('PLAIN', 'two', { from: 'Own', index: 7 }, inner)];
  const pageData = [widget('PLAIN', 'a'), widget('PLAIN', 'b'), widget('PLAIN', 'shelf', { from: 'Shelf' }, onShelf)];
  await render(tree({ pageData, context: { isCartUpdating: false, count: 0, name: 'Meera' } }));
  // The shelf is third on the page, so its index is 2. It declares nothing, so it gets no actions
  // and only the index as its state.
  expect(propsOf('shelf')).toEqual({
    title: 'shelf',
    index: 2,
    from: 'Shelf',
    dynamicState: { index: 2 },
    actions: {},
  });
  // First on the shelf, so its position is 0 and `position || pageIndex` falls through to the
  // shelf's 2.
  expect(propsOf('one')).toEqual({
    title: 'one',
    index: 2,
    from: 'Shelf',
    dynamicState: { index: 2, isCartUpdating: false },
    actions: { onBuy: expect.any(Function) },
  });
  // Its position would give 1, but its own properties are spread last, so 7 and "Own" win. The
  // state still has the page's index.
  expect(propsOf('two')).toMatchObject({ index: 7, from: 'Own', dynamicState: { index: 2 } });
  // The source comes from the outermost widget that has one: "Shelf" is passed down past the "Own"
  // of the widget in between.
  expect(propsOf('inner')).toMatchObject({ index: 2, from: 'Shelf' });
});

// A section is named after the `from` of the widget around it, or after that widget's title when
// `from` gives no text.
test.each([
  [{ from: 'Offers' }, 'Offers'],
  [{ from: '' }, 'shelf'],
])('on the product page a widget inside one with %j knows its section', async (props, sectionName) => {
  const pageData = [widget('PLAIN', 'shelf', props, [widget('CART', 'inside')])];
  await render(tree({ pageData, fromScreen: 'PDP' }));
  expect(propsOf('inside')).toMatchObject({ dynamicState: { sectionName } });
});

describe('a page scrolls', () => {
  const scrollToIndex = jest.spyOn(FlatList.prototype, 'scrollToIndex');
  const pageData = ['a', 'b', 'c'].map((title) => widget('PLAIN', title));
  // The page has three widgets, so 9 is a place beyond its end.
  const sections = { care: 2, lost: 9 };

  async function openPage(scrollMap?: IWidgetTreeProps['scrollMap']) {
    let scroll: (section?: string) => void = () => undefined;
    // The page hands its scroll function only to `renderChildren`, so the test picks it up there.
    const renderChildren: IWidgetTreeProps['renderChildren'] = ({ handleScrollToASection }) => {
      scroll = handleScrollToASection;
      return <Text>over the page</Text>;
    };
    await render(tree({ pageData, scrollMap, renderChildren }));
    return scroll;
  }
  beforeEach(() => scrollToIndex.mockReset());

  // A section without a known place leads to the top, while a place beyond the end scrolls
  // nowhere.
  test.each([
    [sections, 'care', [2]],
    [sections, 'unheard of', [0]],
    [undefined, 'care', [0]],
    [sections, 'lost', []],
  ])('with the places %j to "%s"', async (places, section, indexes) => {
    const scroll = await openPage(places);
    scroll(section);
    expect(scrollToIndex.mock.calls.map(([{ index }]) => index)).toEqual(indexes);
  });

  test('again while the widget isn’t laid out, five times in its life', async () => {
    jest.useFakeTimers();
    // Fails each time, as a list does for a row it hasn't measured. It is a `function` because it
    // needs the list as `this`.
    scrollToIndex.mockImplementation(function (this: FlatList, { index }) {
      this.props.onScrollToIndexFailed?.({ index, highestMeasuredFrameIndex: 0, averageItemLength: 0 });
    });
    const scroll = await openPage(sections);
    scroll('care');
    await act(() => jest.advanceTimersByTime(499));
    expect(scrollToIndex).toHaveBeenCalledTimes(1);
    await act(() => jest.advanceTimersByTime(10_000));
    // One call from the test and five retries make six, however much time is left.
    expect(scrollToIndex).toHaveBeenCalledTimes(6);
    jest.useRealTimers();
  });
});

test.each([
  ['a list', WidgetTree, expect.any(FlatList)],
  ['a column', WidgetTreeUsingMap, null],
])('the steps of a focus nudge tell where they stand, for as long as they do: %s', async (_, Tree, current) => {
  const pageData = [widget('PLAIN', 'first'), { ...widget('PLAIN', 'step'), focusNudgeFlowName: 'tour' }];
  await render(
    <NavigationContainer>
      <Tree pageData={pageData} />
    </NavigationContainer>,
  );
  // The store outlives a test, so it is reset to leave just the report made below.
  useFocusNudgeStore.setState(useFocusNudgeStore.getInitialState());
  const layout = { height: 80, width: 300, x: 0, y: 0 };
  await fireEvent(screen.getByText('step').parent!.parent!, 'layout', { nativeEvent: { layout } });
  expect(useFocusNudgeStore.getState().elementsToBeFocused).toEqual({
    tour: [{ elementRef: { current }, type: 'list', autoPlay: true, itemData: { index: 1, height: 80, width: 300 } }],
  });
  // Leaving the page takes its reports back, while the flow's name stays with an empty list.
  await screen.unmount();
  expect(useFocusNudgeStore.getState().elementsToBeFocused).toEqual({ tour: [] });
});
