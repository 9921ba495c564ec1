/*
 * Covers a single bottom island and the carousel of several: which views are reported, what
 * closing one does, and what a press hands over. The mocks are shared and cleared before each
 * test, and `viewed` turns the reports into short strings such as "doctor 1".
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { BottomIslandV2, BottomIslandV2Carousel, type IBottomIsland } from '.';

const island = (id: string): IBottomIsland => ({ id, widget: { title: id, button: { text: `Open ${id}` } } });
const [cart, doctor, news] = ['cart', 'doctor', 'news'].map(island) as [IBottomIsland, IBottomIsland, IBottomIsland];

const onBottomIslandViewed = jest.fn();
const onCtaClick = jest.fn();
const onCloseClick = jest.fn();
const viewed = () => onBottomIslandViewed.mock.calls.map(([{ id }, position]) => `${id} ${position}`);
beforeEach(() => jest.clearAllMocks());

const carousel = (...list: IBottomIsland[]) => (
  <BottomIslandV2Carousel
    list={list}
    onCtaClick={onCtaClick}
    onCloseClick={onCloseClick}
    onBottomIslandViewed={onBottomIslandViewed}
  />
);
/**
 * A page is 750 wide here, so page 2 lies at an offset of 1500.
 */
const swipeTo = (page: number) =>
  fireEvent.scroll(screen.getByTestId('islands'), { nativeEvent: { contentOffset: { x: page * 750, y: 0 } } });

test('each island that comes into view is reported', async () => {
  await render(carousel(cart, doctor));
  await swipeTo(1);
  // The second island is now a new object with the same content. It must not count as another
  // view, so "doctor 1" appears once in the list below.
  await screen.rerender(carousel(cart, { ...doctor }));
  await swipeTo(0);
  expect(viewed()).toEqual(['cart 0', 'doctor 1', 'cart 0']);
});

test('when one is closed, the others begin again with the first', async () => {
  await render(carousel(cart, doctor, news));
  await swipeTo(2);
  await fireEvent.press(screen.getAllByTestId('bottom-island-detailed-close')[2]!);
  expect(onCloseClick).toHaveBeenCalledWith(news, 2);
  await screen.rerender(carousel(cart, doctor));
  await swipeTo(1);
  // The second "cart 0" comes without a swipe: once "news" is gone, the carousel is back at its
  // first island and reports it.
  expect(viewed()).toEqual(['cart 0', 'news 2', 'cart 0', 'doctor 1']);
  await fireEvent.press(screen.getByText('Open doctor'));
  expect(onCtaClick).toHaveBeenCalledWith(doctor, 1);
});

test('the button tells what it stands for, and its event whose it is', async () => {
  const ctaAction = {
    action: 'OPEN',
    actionData: { page: 1 },
    analyticsData: { eventData: { CTA: '', from: 'Home' } },
  };
  const button = { text: 'Go', ctaAction };
  await render(<BottomIslandV2 widget={{ title: 'Cart', button }} onCtaClick={onCtaClick} />);
  await fireEvent.press(screen.getByText('Go'));
  // The empty `CTA` is filled with the button's text and `Title` with the island's, while `from`
  // is kept as sent.
  expect(onCtaClick.mock.calls).toEqual([
    ['OPEN', { page: 1 }, { eventData: { CTA: 'Go', from: 'Home', Title: 'Cart' } }],
  ]);
});

// The close button shows unless `show` is false, so the second island has one without asking. A
// button with an empty text is left out.
test.each([
  [{ title: 'Hello', closeIcon: { show: false } }, ['title']],
  [{ subtitle: 'Hello', button: { text: '' } }, ['subtitle', 'close']],
])('of %j only what there is shows', async (widget, parts) => {
  await render(<BottomIslandV2 widget={widget} onCtaClick={onCtaClick} />);
  const shown = screen.getAllByTestId(/^bottom-island-detailed-/).map(({ props }) => props.testID.split('-').at(-1));
  expect(shown).toEqual(parts);
});
