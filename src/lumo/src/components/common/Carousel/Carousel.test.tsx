/*
 * Drives the carousel by made-up scroll, touch and press events and checks what it reports, draws
 * and scrolls to. `Media` supplies three pages as defaults, `find` and `list` look up drawn
 * elements by their props, and `dragTo` stands in for a swipe. The last group runs on fake timers
 * with `scrollToOffset` replaced, so its `wait` has to send the scroll event that a real list
 * would send after a jump.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { layOutPages } from '@testing/layOut';
import { FlatList, Text } from 'react-native';

import Carousel, { type ICarouselProps, useCarousel } from '.';
import { ZV_LIGHT_THEME } from '../../../theme';
import type { ICarouselPageProps } from './Carousel';

// A plain string makes the player a host element, so that `find` can read its `uri` and
// `forceEnd`.
jest.mock('../VideoPlayer', () => ({ __esModule: true, default: 'Video' }));

interface IMedium {
  id?: string;
  type?: string;
  url?: string;
}

/**
 * The video sits in the middle, so it starts out of view and its callbacks must report index 1.
 */
const MEDIA: IMedium[] = [{ id: 'front' }, { id: 'use', type: 'video', url: 'use.mp4' }, { id: 'back' }];

const Page = ({ id, isScrollEnable, handleScroll }: IMedium & ICarouselPageProps) => (
  <Text onPress={() => handleScroll(!isScrollEnable)}>{id}</Text>
);

const Media = (props: Partial<ICarouselProps<IMedium>>) => <Carousel data={MEDIA} RenderItem={Page} {...props} />;

const { width } = ZV_LIGHT_THEME.DIMENSION.window;
/**
 * Gives the first match in the tree, or undefined despite the `!`, which lets `waitFor` try again
 * until the element is drawn.
 */
const find = (is: (props: Record<string, unknown>) => unknown) =>
  screen.container.queryAll(({ props }) => !!is(props))[0]!;
const list = () => find((props) => props.pagingEnabled);
/**
 * Takes fractions and negative numbers too: 0.5 is half-way to the second page, -0.8 a pull beyond
 * the first.
 */
const dragTo = (page: number) =>
  fireEvent.scroll(list(), {
    nativeEvent: { contentOffset: { x: page * width }, contentSize: {}, layoutMeasurement: {} },
  });

test('a page is in view from half-way on, which is told once; a video plays only while it is', async () => {
  const onSlideChange = jest.fn();
  await render(<Media actions={{ onSlideChange }} />);
  await layOutPages(width, MEDIA.length);
  // The list draws one page at first, so the video's page turns up later.
  await waitFor(() => expect(find(({ uri }) => uri === 'use.mp4')).toBeTruthy());
  // Looks the video up anew at each call, since an element found earlier could hold the props of
  // an older render.
  const isStopped = () => find(({ uri }) => uri === 'use.mp4').props.forceEnd;
  expect(isStopped()).toBe(true);
  // 0.49 still counts as page 0 and 0.5 as page 1; 0.9 and 1 change nothing more, hence a single
  // report.
  for (const page of [0.49, 0.5, 0.9, 1]) await dragTo(page);
  expect(onSlideChange.mock.calls).toEqual([[{ currentIndex: 1, previousIndex: 0 }]]);
  expect(isStopped()).toBe(false);
  // 0.4 goes back to page 0. -0.8 would round to -1, but the position stays at 0 and nothing more
  // is told.
  for (const page of [0.4, -0.8]) await dragTo(page);
  expect(onSlideChange.mock.calls.slice(1)).toEqual([[{ currentIndex: 0, previousIndex: 1 }]]);
  expect(isStopped()).toBe(true);
});

test('it jumps to the page it is given, never beyond the last one', async () => {
  const scrollToOffset = jest.spyOn(FlatList.prototype, 'scrollToOffset');
  const { rerender } = await render(<Media initialSlideIndex={1} />);
  await rerender(<Media initialSlideIndex={7} />);
  // With three pages the index 7 is clamped to 2, so the offset is two window widths.
  expect(scrollToOffset).toHaveBeenLastCalledWith({ offset: 2 * width, animated: false });
});

test('a page can lock the others and free them', async () => {
  await render(<Media />);
  await fireEvent.press(screen.getByText('front'));
  expect(list().props.scrollEnabled).toBe(false);
  await fireEvent.press(screen.getByText('front'));
  expect(list().props.scrollEnabled).toBe(true);
});

test.each([
  [['onExpand', 'onCollapse'], 'onExpand'],
  [['onCollapse'], 'onCollapse'],
])('with %j the button of a video calls %s', async (given, called) => {
  // Each callback records its own name, so the one entry also proves that `onCollapse` stays
  // silent when both are given.
  const calls: unknown[] = [];
  const actions = Object.fromEntries(given.map((name) => [name, (index: number) => calls.push([name, index])]));
  await render(<Media actions={actions} />);
  await layOutPages(width, MEDIA.length);
  await fireEvent.press(await screen.findByLabelText('Whole screen'));
  expect(calls).toEqual([[called, 1]]);
});

test('without media there is nothing', async () => {
  await render(<Media data={[]} />);
  expect(screen.toJSON()).toBeNull();
});

test('a host follows the position, from the start it gives', async () => {
  const { result, rerender } = await renderHook(useCarousel, { initialProps: {} });
  // The start has no real predecessor, so `previousSlide` is the index before it, here -1.
  expect(result.current).toMatchObject({ activeSlide: 0, previousSlide: -1 });
  await act(() => result.current.handleSlideChange({ currentIndex: 2, previousIndex: 0 }));
  expect(result.current).toMatchObject({ activeSlide: 2, previousSlide: 0 });
  await rerender({ initialSlideIndex: 3 });
  // A new start resets both values: 2 is 3 - 1 here, not the slide that was active before.
  expect(result.current).toMatchObject({ activeSlide: 3, previousSlide: 2 });
});

describe('by itself', () => {
  const DRAG = { nativeEvent: {} };
  const offsets: number[] = [];
  // Empties the record while reading it, so each call tells only the jumps since the last one.
  const pages = () => offsets.splice(0).map((offset) => offset / width);

  beforeEach(() => {
    jest.useFakeTimers();
    jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation(({ offset }) => void offsets.push(offset));
  });
  afterEach(() => jest.useRealTimers());

  async function wait(time: number) {
    await act(() => jest.advanceTimersByTime(time));
    const turned = pages();
    // The replaced `scrollToOffset` moves nothing. Without this event the active page would stay
    // the same and the timer would have no new page to count for.
    for (const page of turned) await dragTo(page);
    return turned;
  }

  test('it turns its pages one after the other, but none under a finger', async () => {
    await render(<Media data={[{ id: 'a' }, { id: 'b' }]} autoPlay autoPlayDuration={2000} />);
    // Drops any jump recorded while mounting, so that the waits below see turns by the timer
    // alone.
    pages();
    expect(await wait(1999)).toEqual([]);
    expect(await wait(1)).toEqual([1]);
    // After the last page it starts over, from 1 to 0 with two pages.
    expect(await wait(2000)).toEqual([0]);
    await fireEvent(list(), 'touchStart');
    expect(await wait(2000)).toEqual([]);
    await fireEvent(list(), 'touchEnd');
    // The time under the finger doesn't count: after the release the page gets its full 2000 ms.
    expect(await wait(2000)).toEqual([1]);
  });

  test('a covered one stands still, isn’t drawn for that, and gives its page the whole time on return', async () => {
    let isFocused = true;
    const listeners = new Set<() => void>();
    // Ignores the event's name, so `turn` calls every listener for both directions and they have
    // to ask `isFocused` themselves.
    const addListener = (_: string, listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    };
    const drawn = jest.fn(Page);
    const turn = (isInFront: boolean) =>
      act(() => {
        // The flag changes before the listeners are told, because they read it when called.
        isFocused = isInFront;
        listeners.forEach((tell) => tell());
      });
    await render(
      <NavigationContext value={{ isFocused: () => isFocused, addListener } as never}>
        <Media data={[{ id: 'a' }, { id: 'b' }]} RenderItem={(page) => drawn(page)} autoPlay autoPlayDuration={2000} />
      </NavigationContext>,
    );
    pages();
    await wait(1900);
    // Forgets the draws made so far; from here on, covering and uncovering must cause none.
    drawn.mockClear();
    await turn(false);
    expect(await wait(10_000)).toEqual([]);
    await turn(true);
    // 1900 ms had passed before the cover. A resumed timer would turn after 100 ms more, a
    // restarted one after 2000.
    expect(await wait(1999)).toEqual([]);
    expect(drawn).not.toHaveBeenCalled();
    expect(await wait(1)).toEqual([1]);
  });

  test('a gallery stands still until the first touch has ended', async () => {
    await render(<Media data={[{ id: 'a' }, { id: 'b' }]} playsAfterTouch />);
    pages();
    expect(await wait(10_000)).toEqual([]);
    // None of these is the end of a touch. The cancel comes before the drag because Android
    // cancels a touch that becomes one.
    for (const event of ['touchStart', 'touchCancel', 'scrollBeginDrag']) await fireEvent(list(), event, DRAG);
    expect(await wait(10_000)).toEqual([]);
    await fireEvent(list(), 'scrollEndDrag', DRAG);
    // No duration is given, so the default of 3000 ms applies.
    expect(await wait(3000)).toEqual([1]);
  });

  // The second case passes no `data` and so gets `MEDIA`, which has a video in it.
  test.each([
    ['without being told to', { data: [{ id: 'a' }, { id: 'b' }] }],
    ['past a video', { autoPlay: true }],
    ['with one page', { autoPlay: true, data: [{ id: 'a' }] }],
  ])('it turns none %s', async (_, props) => {
    await render(<Media {...props} />);
    pages();
    expect(await wait(10_000)).toEqual([]);
  });
});
