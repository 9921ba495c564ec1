import { act, renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent } from 'react-native';

import { useBuildYourOwnKitFooter } from './useBuildYourOwnKitFooter';
import { useMilestoneFooter } from './useMilestoneFooter';

jest.useFakeTimers();
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test('each unlock is reported once and celebrated for its full time, until a press or a removal', async () => {
  const unlocks = jest.fn();
  const kitOf = (size: number) => ({
    isButtonDisabled: size < 2,
    onMilestoneUnlocked: () => unlocks(size),
    animationDuration: 3000,
  });
  const { result, rerender } = await renderHook(useBuildYourOwnKitFooter, { initialProps: kitOf(2) });
  const seen: boolean[] = [];
  for (const step of [
    () => pass(2000),
    () => rerender(kitOf(3)),
    () => pass(2999),
    () => pass(1),
    () => rerender(kitOf(2)),
    () => act(result.current.handleLottieClick),
    () => rerender(kitOf(3)),
    () => rerender(kitOf(1)),
  ]) {
    await step();
    seen.push(result.current.showConfetti);
  }
  expect(seen).toEqual([true, true, true, false, true, false, true, false]);
  expect(unlocks.mock.calls.flat()).toEqual([2, 3, 2, 3]);
});

test('the ring follows the height of the footer, and is built anew for another', async () => {
  const { result } = await renderHook(useMilestoneFooter);
  const measure = (height: number) =>
    act(() => result.current.handleLayout({ nativeEvent: { layout: { height } } } as LayoutChangeEvent));
  await measure(40);
  expect(result.current).toMatchObject({ progressBarHeight: 52, radius: expect.closeTo(22.1) });
  await measure(50);
  expect(result.current.progressBarHeight).toBe(0);
  await pass(100);
  expect(result.current.progressBarHeight).toBe(65);
});
