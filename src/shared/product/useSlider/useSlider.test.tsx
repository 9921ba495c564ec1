/*
 * Runs `useSlider` without a list, checking card widths against the window, then which cards it
 * keeps, how it keys them and when it calls the page's `onSlideChange`.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';

import { ScreenProvider } from '@/widgets/runtime';

import { useSlider } from '.';

// One card in view takes 0.8611 of the window, and the factor 2 makes that 1.7222. Four has no
// share of its own and gets 0.8.
test.each([
  [1, 2, 1.7222],
  [2, 1, 0.4444],
  [4, 1, 0.8],
])('%i cards in view, times %i, are %d of the window wide', async (inView, factor, share) => {
  const { result } = await renderHook(() => useSlider(inView, factor));
  expect(result.current[0].slideWidth).toBeCloseTo(Dimensions.get('window').width * share);
});

test('empty cards are dropped, and the page hears once of each card that becomes the nearest', async () => {
  const onSlideChange = jest.fn();
  const wrapper = ({ children }: { children?: ReactNode }) => (
    <ScreenProvider value={{ context: {}, actions: { onSlideChange } }}>{children}</ScreenProvider>
  );
  // `{ id: '' }` has a key, so it isn't empty and stays. Its blank id gives way to its place after
  // filtering, hence 'SLIDER_1'.
  const { result } = await renderHook(() => useSlider(1, 1, [{ id: 'a' }, {}, { id: '' }]), { wrapper });
  const [{ slideWidth, filteredData }, { onScroll, keyExtractor }] = result.current;
  expect(filteredData.map(keyExtractor)).toEqual(['a', 'SLIDER_1']);

  // 0.4 is still nearest to card 0, 0.6 moves to card 1, 0.9 stays there and 0.4 goes back, so
  // four scrolls make two calls.
  for (const cards of [0.4, 0.6, 0.9, 0.4])
    onScroll({ nativeEvent: { contentOffset: { x: cards * slideWidth } } } as never);
  expect(onSlideChange.mock.calls).toEqual([
    [{ currentIndex: 1, previousIndex: 0 }],
    [{ currentIndex: 0, previousIndex: 1 }],
  ]);
});
