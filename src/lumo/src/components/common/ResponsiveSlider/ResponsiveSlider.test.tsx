/*
 * Covers the width of the slider's cards and its way back when the list gets shorter while
 * scrolled. Each test sends a layout event first, since no card renders before the row has a
 * width.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';

import ResponsiveSlider from '.';

const cards = (count: number) => Array.from({ length: count }, (_, index) => `Card ${index}`);
const Strip = ({ count, fixedWidth }: { count: number; fixedWidth?: number }) => (
  <ResponsiveSlider
    sliderConfig={{ visibleNoOfCards: { 320: 2.1 } }}
    fixedWidth={fixedWidth}
    data={cards(count)}
    renderItem={({ item }) => <Text>{item}</Text>}
  />
);
const layOut = (width: number) => fireEvent(screen.root!, 'layout', { nativeEvent: { layout: { width } } });

// The limit is (360 - 2 * 8) / 2.1 = 163.81. A fixed width of 150 fits below it.
test.each([
  [150, 150],
  [undefined, 163.81],
])(
  'with a fixed width of %p a card is %d wide, or less where that is too much; the last one has no gap',
  async (fixedWidth, width) => {
    await render(<Strip count={2} fixedWidth={fixedWidth} />);
    expect(screen.queryByText('Card 0')).toBeNull();
    await layOut(360);
    expect(screen.getByText('Card 0').parent).toHaveStyle({ width, maxWidth: 163.81, marginRight: 8 });
    expect(screen.getByText('Card 1').parent).toHaveStyle({ marginRight: 0 });
  },
);

// For 5 cards the end is (5 - 2.1) * (360 / 2.1) + 2.1 * 16 = 530.74. For 1 card it is negative
// and becomes 0. An offset of 500 lies before the end, so nothing scrolls.
test.each([
  [1400, 5, 530.74],
  [1400, 1, 0],
  [500, 5, undefined],
])('scrolled to %d it returns, when %d cards are left, to %p', async (x, count, end) => {
  // The spy outlives a case, so the calls of the case before are cleared.
  const scrollToOffset = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockClear();
  const { rerender } = await render(<Strip count={10} />);
  await layOut(360);
  const [list] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
  await fireEvent.scroll(list!, {
    nativeEvent: { contentOffset: { x }, contentSize: {}, layoutMeasurement: {} },
  });
  await rerender(<Strip count={count} />);
  const offset = scrollToOffset.mock.calls[0]?.[0].offset;
  // `offset &&` passes undefined through, which stands for no scrolling.
  expect(offset && Math.round(offset * 100) / 100).toBe(end);
});
