/*
 * Tests the sections of a product page as a user meets them: most are rendered through a page
 * entry with made-up data, context and actions, then pressed or searched for text. The helpers at
 * the top build that page, and the groups below cover gallery, title block, switch cards and
 * reels, followed by tables that run one check over several sections. Cart, actions and widgets
 * are held in shared tables or stores, so a test sets up the ones it relies on.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';
import { layOutPages } from '@testing/layOut';
import { PageEntry } from '@testing/pageEntry';
import { faultsWhenSpoilt } from '@testing/spoil';
import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { installActions } from '@/actions/actionTable';
import { crashReporter } from '@/platform/diagnostics/crash-reporting';
import { useCartStore } from '@/stores/cart';
import { EVENT_MAP } from '@/utils/analytics';
import SliderMapper from '@/widgets/common/SliderMapper';
import { ScreenContext } from '@/widgets/runtime';
import type { IWidgetView, PageActions, PageContext } from '@/widgets/types';
import { installWidgets } from '@/widgets/widgetTable';

import { HowDoesItDoItCardsContainer } from './explainers/HowDoesItDoItCard/HowDoesItDoItCardsContainer';
import { HowItsUsedContainer } from './explainers/HowItsUsed/HowItsUsedContainer';
import { HowWeCompareContainer } from './explainers/HowWeCompare/HowWeCompare';
import { WhatDoesProductDoContainer } from './explainers/WhatDoesProductDo/WhatDoesProductDoContainer';
import { ImageGallery } from './ImageGallery/ImageGallery';
import { ProductDescriptionContainer } from './ProductDescription/ProductDescriptionContainer';
import { ProductSwitchContainer } from './ProductSwitch/ProductSwitchContainer';
import { ProductSwitchSlide } from './ProductSwitch/ProductSwitchSlide';
import { RatingAggregationContainer } from './reviews/RatingsContainer/RatingsContainer';
import { activePosition } from './reviews/ReelsTestimonial/Carousel';
import { ReelsTestimonialContainer } from './reviews/ReelsTestimonial/ReelsTestimonialContainer';

interface IPage {
  context?: PageContext;
  actions?: PageActions;
}

/**
 * Supplies navigation, gesture handling and the screen's context and actions. Both default to
 * empty objects, which also lets the last test pass this component as a bare wrapper.
 */
const Page = ({ context = {}, actions = {}, children }: IPage & { children?: ReactNode }) => (
  <NavigationContainer>
    <GestureHandlerRootView>
      <ScreenContext value={{ context, actions }}>{children}</ScreenContext>
    </GestureHandlerRootView>
  </NavigationContainer>
);

/**
 * The section data given here turns up in later expectations: 'Title' is the heading looked for
 * near the end, and 'Switch' is the source that the switch cards report when adding to the cart.
 */
const show = (view: IWidgetView, data: unknown, page: IPage = {}) =>
  render(
    <Page {...page}>
      <PageEntry view={view} data={data} sectionData={{ title: 'Title', from: 'Switch' }} />
    </Page>,
  );

const IMAGE = 'https://images.example/a.png';
/**
 * Complete enough for the title block to show its stars, reviews, subtitle and price; tests spread
 * it and override single fields.
 */
const SHAMPOO = {
  sku: 'ZV1',
  title: 'Shampoo',
  subtitle: 'Gentle',
  rating: { rating: 4.4, compactCount: '2.3k' },
  pricing: { actualPrice: 399, discountedPrice: 329 },
};

describe('the gallery', () => {
  // The three pictures share one address, so a test has to tell them apart by their labels.
  const firstFoldContent = [{ url: IMAGE }, { url: IMAGE }, { url: IMAGE }];

  test('opens the slideshow at the picture, and shares only where the page can', async () => {
    const actions = { onNavigateToImageSlideShow: jest.fn(), onSlideChange: jest.fn() };
    await show(ImageGallery, {}, { context: { firstFoldContent }, actions });
    // No native layout runs in a test, so the pages are given their width by hand before a picture
    // is pressed.
    await layOutPages(Dimensions.get('window').width, firstFoldContent.length);
    await fireEvent.press(await screen.findByLabelText('Picture 3 of 3'));
    // The label counts from 1 but the action gets an index from 0, so picture 3 is reported as 2.
    expect(actions.onNavigateToImageSlideShow.mock.calls).toEqual([[2]]);
    expect(actions.onSlideChange).not.toHaveBeenCalled();
    // The page above has no onShare, and that alone keeps the icon away; the second render adds
    // the action and finds it.
    expect(screen.queryByTestId('shareProductIcon')).toBeNull();

    const onShare = jest.fn();
    await show(ImageGallery, {}, { context: { firstFoldContent }, actions: { onShare } });
    await fireEvent.press(screen.getByTestId('shareProductIcon'));
    expect(onShare).toHaveBeenCalled();
  });

  // The overlay text is sent in both cases, so the flag alone decides whether it shows.
  test.each([true, false])('tells that a product is gone only if it is (%p)', async (isDiscontinuedProduct) => {
    await show(ImageGallery, {}, { context: { firstFoldContent, isDiscontinuedProduct, imageOverlayText: 'Gone' } });
    expect(!!screen.queryByText('Gone')).toBe(isDiscontinuedProduct);
  });
});

describe('the title block', () => {
  const DATA = { unitsSold: '10k+', giftOffer: { label: 'Gift' } };
  // The order matters: the rows below cut this list by position. The first four leave out the
  // price, and those from index 3 on are subtitle and price.
  const PARTS = ['stars', 'reviews', 'unitsSold', 'productSubtitle', 'discountPrice'];

  test.each([
    ['all', {}, DATA, {}, [...PARTS, 'Gift']],
    ['discontinued', { isDiscontinuedProduct: true }, DATA, {}, []],
    ['without prices', {}, DATA, { showProductPricing: false }, PARTS.slice(0, 4)],
    ['hardly sold', { rating: { rating: 0.8 } }, { unitsSold: 0, giftOffer: { label: '' } }, {}, PARTS.slice(3)],
  ])('%s', async (_, product, data, context, shown) => {
    // The spread replaces the rating as a whole. In the row with 0.8 the compact count is
    // therefore gone too, not just the stars' value.
    await show(ProductDescriptionContainer, data, { context: { product: { ...SHAMPOO, ...product }, ...context } });
    expect(screen.getByText('Shampoo')).toBeVisible();
    // The parts are found by test id, and 'Gift' by its text. Filtering keeps the order of the
    // list, so the expected arrays must follow it.
    expect([...PARTS, 'Gift'].filter((it) => screen.queryByTestId(it) ?? screen.queryByText(it))).toEqual(shown);
  });

  // With both actions the page scrolls first and then reports the press. With the scroll action
  // alone, nothing at all is called.
  test.each([
    [
      ['handleScrollToASection', 'onRatingClick'],
      [['handleScrollToASection', 'RATING_AGGREGATION'], ['onRatingClick']],
    ],
    [['handleScrollToASection'], []],
  ])('on a page with %j the rating line calls %j', async (names, expected) => {
    // One list records the calls of all actions, so that their order is checked as well as their
    // arguments.
    const calls: unknown[] = [];
    const actions = Object.fromEntries(
      names.map((name) => [name, (...given: unknown[]) => calls.push([name, ...given])]),
    );
    await show(ProductDescriptionContainer, {}, { context: { product: SHAMPOO }, actions });
    await fireEvent.press(screen.getByTestId('reviews'));
    expect(calls).toEqual(expected);
  });
});

describe('the switch cards', () => {
  // The spaces around the title are deliberate input: the text query ignores them, while the
  // expected cart item shows that they are passed on untouched.
  const OIL = { sku: 'ZV2', urlKey: 'oil', title: ' Oil ', ctaButtonText: 'Add' };
  // The cart store outlives a test, so the update left pending by the first one must be cleared.
  // It runs inside act because a store change can redraw mounted cards.
  afterEach(() => act(() => useCartStore.getState().resetCart()));

  test('mark the product on show; a card switches, its button adds once and stays', async () => {
    const actions = {
      onProductSwitchClicked: jest.fn(),
      onAddToCart: jest.fn(() =>
        useCartStore.setState({ isCartUpdating: true, itemBeingUpdated: 'ZV2', itemsBeingUpdated: ['ZV2'] }),
      ),
    };
    await show(ProductSwitchContainer, { sliderData: [SHAMPOO, OIL] }, { context: { product: SHAMPOO }, actions });
    expect(screen.getByRole('button', { selected: true })).toHaveTextContent(/Shampoo/);
    await fireEvent.press(screen.getByText('Add'));
    await fireEvent.press(screen.getByText('Add'));
    // The item is not the card's data as sent: the button text is gone, and an empty pricing and
    // the category 'hair' have been filled in.
    expect(actions.onAddToCart.mock.calls).toEqual([
      [{ sku: 'ZV2', urlKey: 'oil', title: ' Oil ', pricing: {}, category: 'hair' }, 'Switch'],
    ]);
    await fireEvent.press(screen.getByText('Oil'));
    // Pressing the card itself hands over the data unchanged, button text included.
    expect(actions.onProductSwitchClicked.mock.calls).toEqual([[OIL, 'PDP']]);
  });

  test('add to the cart from the general slider too', async () => {
    // The general slider finds its slide by name, so the name has to be installed before
    // rendering.
    installWidgets({ PRODUCT_SWITCH: () => ProductSwitchSlide });
    const onAddToCart = jest.fn();
    await render(
      <Page actions={{ onAddToCart }}>
        <SliderMapper Slide="PRODUCT_SWITCH" data={[OIL]} />
      </Page>,
    );
    await fireEvent.press(screen.getByText('Add'));
    // Without section data to name a source, the card reports 'ProductSwitch' instead of the
    // 'Switch' seen above.
    expect(onAddToCart).toHaveBeenCalledWith(expect.objectContaining({ sku: 'ZV2' }), 'ProductSwitch');
  });
});

test('each rating bar is as long as its share, and the average stands as it was sent', async () => {
  // The counts add up to 8, so the bars are 6/8 = 75% and 2/8 = 25%. The third has no count and
  // must come out as 0%, not as an invalid width.
  const ratings = [{ rating: 5, count: 6 }, { rating: 4, count: 2 }, { rating: 3 }];
  // The average is a string, and its last zero would be lost if it were turned into a number.
  await show(RatingAggregationContainer, { finalRating: '4.30', ratings });
  expect(screen.getByText('4.30')).toBeVisible();
  const bars = screen.getAllByTestId('ratingBar');
  for (const [index, width] of (['75%', '25%', '0%'] as const).entries()) expect(bars[index]).toHaveStyle({ width });
});

test('a step bears its own number, and plain text', async () => {
  // The single step has the id 3, which proves that the number comes from the id and not from the
  // position. The link must vanish together with its text.
  await show(HowItsUsedContainer, { list: [{ id: 3, text: 'Wet<br/>hair<a href="x">here</a>' }] });
  expect(screen.getByText('Step 3')).toBeVisible();
  expect(screen.getByText('Wet\nhair')).toBeVisible();
});

describe('reels', () => {
  // The first reel has a close icon of its own that differs from the common one, so the test can
  // tell which wins. The second has a button text but no showCta, and must therefore show no
  // button.
  const REELS = {
    commonIconConfig: { closeIcon: IMAGE },
    list: [
      {
        closeIcon: 'https://images.example/own.png',
        videoConfig: { video: 'https://videos.example/a.mp4', buttonLabel: 'Buy' },
        cta: { showCta: true, text: 'Shop', actionName: 'PROBE', params: { source: 'Offer' } },
      },
      { cta: { text: 'Hidden' } },
    ],
  };

  test('a tile opens its video with the icons of all; its button runs its action and is reported', async () => {
    // PROBE is both the mock and, by its shorthand key, the name under which the reel's button
    // finds its action.
    const [onReelsThumbnailClick, PROBE] = [jest.fn(), jest.fn()];
    installActions({ PROBE });
    await show(ReelsTestimonialContainer, REELS, { actions: { onReelsThumbnailClick } });
    await fireEvent.press(screen.getAllByLabelText('Watch this video')[0]!);
    // The common close icon has replaced the reel's own, and the source names the section, not the
    // 'Offer' of the button.
    expect(onReelsThumbnailClick).toHaveBeenCalledWith(
      expect.objectContaining({ buttonLabel: 'Buy', closeIcon: IMAGE, source: 'PDP Reels Section' }),
    );
    await fireEvent.press(screen.getByText('Shop'));
    expect(PROBE).toHaveBeenCalledTimes(1);
    // The event is put together from three places: the source from the button's params, the link
    // from the video and the text from the button.
    expect(await takeEvents()).toContainEqual([
      EVENT_MAP.CTA_CLICKED,
      {
        source: 'Offer',
        Link: 'https://videos.example/a.mp4',
        Text: 'Shop',
      },
    ]);
    expect(screen.queryByText('Hidden')).toBeNull();
  });

  // In both rows with visible tiles, the one farther from dot 1 becomes active: 0 out of 0 and 1,
  // and 3 out of 2 and 3. With no tile in view the dot stays at 1.
  test.each([
    [[0, 1], 0],
    [[2, 3], 3],
    [[], 1],
  ])('with the tiles %j in view, dot %d is active after dot 1', (visible, active) => {
    expect(
      activePosition(
        visible.map((index) => ({ index })),
        1,
      ),
    ).toBe(active);
  });
});

// The first two rows stand on either side of the limit of one star, with the same text. The reels
// row does have a list, so its title can be missing only because of shouldShow.
test.each([
  ['ratings from one star on', true, RatingAggregationContainer, { finalRating: 1, text: '3 ratings' }],
  ['ratings below one star', false, RatingAggregationContainer, { finalRating: 0.9, text: '3 ratings' }],
  ['a comparison without rows', false, HowWeCompareContainer, { compareText: 'VS' }],
  ['hidden reels', false, ReelsTestimonialContainer, { shouldShow: false, list: [{ image: IMAGE }] }],
])('over %s a title shows: %j', async (_, isShown, view, data) => {
  await show(view, data);
  expect(screen.queryByText('Title') !== null).toBe(isShown);
});

// The cards are filled with nested values, such as a title with a colour or pricing with a config,
// to give the spoiling helper something to work on at several depths.
test.each([
  [
    'how it works',
    HowDoesItDoItCardsContainer,
    { background: { color: 'red' }, title: { text: 'A', fontSize: 'LARGE', color: 'red' } },
  ],
  ['the timeline', WhatDoesProductDoContainer, { duration: 'Week 1', dashedColor: 'red', image: IMAGE }],
  [
    'the switch',
    ProductSwitchContainer,
    {
      title: 'A',
      image: IMAGE,
      pricing: { config: { discountTextColor: 'red' }, discountText: '5%' },
      concerns: [{ text: 'B' }],
    },
  ],
])('the cards of %s show whatever a page sends', async (_, view, card) => {
  // The page's boundary would hide a fault, but for its log.
  const logged = jest.spyOn(crashReporter, 'record').mockReset();
  // The fields of one card arrive as props and become the one entry of the slider, so a changed
  // prop is a changed card.
  const Row = (fields: object) => <PageEntry view={view} data={{ sliderData: [fields] }} />;
  expect(await faultsWhenSpoilt(<Row {...card} />, { wrapper: Page })).toEqual([]);
  // The spy is not restored between rows, which is why it is reset above; otherwise a record from
  // an earlier row would fail this one.
  expect(logged).not.toHaveBeenCalled();
});
