/*
 * Renders the home page's cards with plain data and stub actions, presses them by the text they
 * show, and checks which action gets which arguments and what the button shows afterwards. Most
 * tests draw HabitHomePage directly. The cart and endpoint tests wrap it in CardPage, which hands
 * the page its progress or its actions, so that a change in the cart store or a held answer
 * reaches the buttons. The last table passes sample elements to faultsWhenSpoilt and expects an
 * empty list back.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CardPage, holdCalls } from '@testing/cardPage';
import { faultsWhenSpoilt } from '@testing/spoil';

import { AskedAt, nextMoment } from '@/core/answers';
import { useCartStore } from '@/stores/cart';
import type { ICtaPress } from '@/widgets/actions';

import { clickOnGridCard, clickOnRowCard } from './action-cards/habitActionClick';
import { GrowthTrackerCard } from './GrowthTrackerCard';
import { HabitHomePage } from './HabitHomePage';
import { HabitWellnessCoach } from './HabitWellnessCoach';

// Without a factory, Jest puts a mock in place of this module, so the cards can be imported and
// drawn without its real functions.
jest.mock('@/session/api');

const image = 'https://images.example/a.png';
/**
 * Presses the match at the given place in drawing order, the first by default. getAllByText throws
 * when nothing matches, so a missing label fails the test right here.
 */
const press = (text: string, place = 0) => fireEvent.press(screen.getAllByText(text)[place]!);

test('the button alone shows nothing, but the view is reported, once for each habit', async () => {
  const onHabitHomePageLoad = jest.fn();
  // Each call builds a new data object and a new action function. The second render with 'A'
  // therefore also shows that a change of identity alone reports nothing; the code has to change.
  const card = (code: string) => (
    <HabitHomePage
      data={{ label: 'Open', listData: [], headerData: {}, code, category: 'hair', analytics: { CARD_VIEWED: 'Seen' } }}
      actions={{ onHabitHomePageLoad: (...view) => onHabitHomePageLoad(...view) }}
    />
  );
  await render(card('A'));
  expect(screen.toJSON()).toBeNull();
  await screen.rerender(card('A'));
  await screen.rerender(card('B'));
  expect(onHabitHomePageLoad.mock.calls).toEqual([
    ['Seen', 'hair', 'A'],
    ['Seen', 'hair', 'B'],
  ]);
});

// The header title in the data makes the card draw, unlike the test above where a label alone
// gives null. A disabled button must leave the list of calls empty.
test.each([
  [false, [[{ ctaAction: '/habit', code: 'W1', event: 'Clicked' }]]],
  [true, []],
])('the tracker button, disabled: %s', async (isDisabled, clicks) => {
  const onHabitHairTrackerClick = jest.fn();
  const button = { label: 'Open', isDisabled, ctaAction: '/habit', code: 'W1', analytics: { CARD_CLICKED: 'Clicked' } };
  await render(
    <HabitHomePage data={{ headerData: { title: 'Hi' }, ...button }} actions={{ onHabitHairTrackerClick }} />,
  );
  await press('Open');
  expect(onHabitHairTrackerClick.mock.calls).toEqual(clicks);
});

describe('action cards', () => {
  const log = { text: 'Your day', label: 'Log', successText: 'Logged', action: 'ENDPOINT' };

  // The lumo data counts only together with the flag. With both, its data replaces the card's own,
  // but an empty action falls back: { action: '', path: 'Up' } still runs 'WEB_VIEW'. In the last
  // row the flag is missing, so the card keeps its own url.
  test.each([
    [{}, 'WEB_VIEW', { url: 'own' }],
    [{ isCompletableFromLUMO: true, lumoTaskData: { action: '', path: 'Up' } }, 'WEB_VIEW', { action: '', path: 'Up' }],
    [{ isCompletableFromLUMO: true, lumoTaskData: { action: 'APP_NAV' } }, 'APP_NAV', { action: 'APP_NAV' }],
    [{ lumoTaskData: { action: 'APP_NAV' } }, 'WEB_VIEW', { url: 'own' }],
  ])('%j runs %s', (fields, action, actionData) => {
    const card = { action: 'WEB_VIEW', actionData: { url: 'own' }, type: 'UPLOAD', ...fields };
    const reload = jest.fn();
    expect(clickOnGridCard(card, 'hair')).toEqual({ action, actionData, code: '', event: '', category: 'hair' });
    // The row variant adds the type for a card with the flag, and the reload callback in every
    // case. toEqual treats an undefined type like a missing one, so the expectation fits either
    // way.
    const type = 'isCompletableFromLUMO' in fields ? 'UPLOAD' : undefined;
    expect(clickOnRowCard(card, 'hair', reload).actionData).toEqual({ ...actionData, type, onSuccessCallback: reload });
  });

  test.each([
    [false, 'Log'],
    [true, 'Your day'],
  ])(
    'grid %s: each tap hands the action on, under a label that stays, and a refusal says why',
    async (showInGrid, name) => {
      // The promise stays open until the test resolves it, so both taps fall before any answer.
      // Two calls must be counted: these cards do not hold back a second tap while the first is
      // pending.
      const { promise, resolve } = Promise.withResolvers<{ status: boolean; message: string }>();
      const onHabitActionClicked = jest.fn(() => promise);
      const data = { cardListData: [log], showInGrid, errorData: { buttonText: 'Got it' } };
      await render(<HabitHomePage data={data} actions={{ onHabitActionClicked }} />);
      await press(name);
      await press(name);
      expect(onHabitActionClicked).toHaveBeenCalledTimes(2);
      await act(async () => resolve({ status: false, message: 'Not today' }));
      screen.getByText('Not today');
      await press('Got it');
      expect(screen.queryByText('Not today')).toBeNull();
    },
  );

  test('a success closes the button until the page’s next answer', async () => {
    const actions = { onHabitActionClicked: async () => ({ status: true }) };
    // The same data is drawn under a different moment, so nothing but the AskedAt value can bring
    // the button back from 'Logged' to 'Log'.
    const card = (askedAt: number) => (
      <AskedAt value={askedAt}>
        <HabitHomePage data={{ cardListData: [log] }} actions={actions} />
      </AskedAt>
    );
    await render(card(0));
    await press('Log');
    expect(await screen.findByRole('button', { name: 'Logged' })).toBeDisabled();
    await screen.rerender(card(nextMoment()));
    expect(screen.getByRole('button', { name: 'Log' })).toBeEnabled();
  });
});

describe('product cards', () => {
  // The second argument overrides the title and sku or adds further fields, so each test names
  // just what matters to it.
  const product = (action: string, data = {}) => ({
    data: { title: 'Serum', sku: 'S1', ...data },
    button: { text: 'Take', successText: 'Taken' },
    onButtonClickData: { action },
  });
  // Reads the busy state of each button in drawing order. It searches by accessibility label,
  // because a loading button need not show its text.
  const loading = () => screen.getAllByLabelText('Take').map(({ props }) => props.accessibilityState?.busy);

  test('while the cart changes no button adds, and of two cards with its product the tapped one loads', async () => {
    const onCtaClick = jest.fn<void, [ICtaPress]>();
    const toothpaste = product('ADD_TO_CART', { sku: 'S2' });
    // The first two cards share sku 'S1' and the third has 'S2', which tells a match by product
    // apart from a match by tap.
    const data = { productCards: [product('ADD_TO_CART'), product('ADD_TO_CART'), toothpaste] };
    const onCardClick = jest.fn();
    await render(
      <CardPage
        draw={(_, context) => (
          <HabitHomePage data={data} dynamicState={context} actions={{ onCtaClick, onCardClick }} />
        )}
      />,
    );
    // Place 1 is the second card. Only that one has a tap on record when the store reports 'S1' as
    // updating, which gives [false, true, false].
    await press('Take', 1);
    await act(() => useCartStore.setState({ isCartUpdating: true, itemBeingUpdated: 'S1', itemsBeingUpdated: ['S1'] }));
    expect(loading()).toEqual([false, true, false]);
    // The cart is still changing, so this press is recorded by its card but passed to no action:
    // the count stays at 1. The card does not load either, as its 'S2' is not the updating item.
    await fireEvent.press(screen.getAllByLabelText('Take')[2]!);
    expect([onCtaClick.mock.calls.length, loading()]).toEqual([1, [false, true, false]]);
    await press('Serum');
    expect(onCardClick).toHaveBeenCalledTimes(1);
    // The store outlives a test, so it goes back to its initial state before the outcome is
    // delivered. An added product changes the label to 'Taken' but leaves the button enabled, for
    // it may be added again.
    await act(() => useCartStore.setState(useCartStore.getInitialState()));
    await act(async () => onCtaClick.mock.calls[0]![0].callBack?.({ action: 'ADD_TO_CART' }));
    expect(screen.getByRole('button', { name: 'Taken' })).toBeEnabled();
  });

  test("a call is sent once; after its failure another card's call is none of this one's", async () => {
    const calls = holdCalls();
    const ask = (endpointUrl: string) => ({ action: 'ENDPOINT', actionData: { endpointUrl } });
    const productCards = ['growth/a', 'growth/b'].map((url) => ({ ...product(''), onButtonClickData: ask(url) }));
    await render(<CardPage draw={(actions) => <HabitHomePage data={{ productCards }} actions={actions} />} />);
    await press('Take');
    // The tapped card is reached by its label, since it is loading. Its own running call must
    // swallow this second press.
    await fireEvent.press(screen.getAllByLabelText('Take')[0]!);
    expect([calls.count(), loading()]).toEqual([1, [true, false]]);
    // For the count to reach 2, this has to hit the second card: the first is still running and
    // ignores presses. The first answer then settles the first card alone, hence [false, true].
    await press('Take');
    await calls.answer({ status: false });
    expect([calls.count(), loading()]).toEqual([2, [false, true]]);

    await calls.answer({ status: true });
    expect(screen.getByRole('button', { name: 'Taken' })).toBeDisabled();
    await press('Taken');
    expect(calls.count()).toBe(2);
  });

  // The first card has both a tag and 12 reviews. toHaveTextContent with 34 is enough for all
  // three, because getByText throws when more than one text matches.
  test('a tag takes the place of the reviews, and a hidden card is left out', async () => {
    const productCards = [
      product('', { reviews: 12, tag: { label: 'New' } }),
      product('', { reviews: 34 }),
      { ...product('', { reviews: 56 }), card: { isHide: true } },
    ];
    await render(<HabitHomePage data={{ productCards }} />);
    expect(screen.getByText('New')).toBeVisible();
    expect(screen.getByText(/Based on/)).toHaveTextContent('Based on 34 reviews');
  });
});

test('a growth card reports its view and its press; its own colours give way to any of the config', async () => {
  const actions = { onGrowthCardLoad: jest.fn(), onGrowthActionClicked: jest.fn() };
  const card = { action: 'WEB_VIEW', actionUrl: '/habit', code: 'W1', page: 'home' };
  const analytics = { GROWTH_CARD_VIEWED: 'Seen', GROWTH_CARD_CLICKED: 'Clicked' };
  // The config sets only a text colour, yet the card's own background must not appear. A config
  // replaces the card's colours as a whole and is not merged with them field by field.
  const look = { ctaButtonText: 'Go', ctaBGColor: '#111111', ctaStylesConfig: { textColor: '#222222' } };
  await render(<GrowthTrackerCard {...card} {...look} analytics={analytics} actions={actions} />);
  await press('Go');
  expect(actions.onGrowthCardLoad.mock.calls).toEqual([['Seen', 'home']]);
  expect(actions.onGrowthActionClicked).toHaveBeenCalledWith({ ...card, event: 'Clicked' });
  expect(screen.getByRole('button')).not.toHaveStyle({ backgroundColor: '#111111' });
});

test('the coach card opens a chat with its number', async () => {
  const onTalkToWellnessCoach = jest.fn();
  // The label belongs to the button alone: the action below must receive the number and the
  // message without it.
  const data = { ctaButtonText: 'Chat', phoneNumber: '9000000010', whatsappMessage: 'Hello' };
  await render(<HabitWellnessCoach data={data} actions={{ onTalkToWellnessCoach }} />);
  await press('Chat');
  expect(onTalkToWellnessCoach).toHaveBeenCalledWith({ phoneNumber: '9000000010', whatsappMessage: 'Hello' });
});

const color = '#111111';
const actionCard = { id: 1, text: 'Log', subText: 'Daily', image, label: 'Go', cardBgColor: color, btnBgColor: color };
const discount = { discountText: '10% OFF', config: { discountTextBgColor: color, discountTextColor: color } };
const pricing = { actualPrice: 9, displayDiscountedPrice: 8, ...discount };
/**
 * The gradient has a single colour on purpose, so the sample also runs through the card's fallback
 * for the second one.
 */
const productCard = {
  card: { gradient: { colors: [color], start: { x: 0, y: 1 } }, titleColor: color },
  data: { image, title: 'Serum', rating: { rating: 4 }, tag: { label: 'New' }, pricing },
  button: { text: 'Add', bgColor: color },
};

// Object.entries turns each pair into a row of name and element: the name fills the %s of the
// title and the element arrives as the sample. The grid holds an empty card too, so missing fields
// are drawn even before anything is spoilt.
test.each(
  Object.entries({
    texts: (
      <HabitHomePage
        data={{
          headerData: { title: 'Hi', description: 'Go', iconUrl: image, titleColor: color },
          rewardsData: [{ value: '3', valueColor: color }],
          listData: [{ text: 'Plan', image }],
          habitCardConfig: { opacity: 1 },
          label: 'Open',
        }}
      />
    ),
    row: <HabitHomePage data={{ cardListData: [actionCard] }} />,
    grid: <HabitHomePage data={{ cardListData: [actionCard, {}], showInGrid: true, noOfColumns: 2 }} />,
    products: <HabitHomePage data={{ productCards: [productCard] }} />,
    growth: <GrowthTrackerCard image={image} title="Grow" ctaButtonText="Go" ctaStylesConfig={{ bgColor: color }} />,
    coach: <HabitWellnessCoach data={{ title: 'Coach', doctorImage: image, ctaButtonText: 'Chat', bgColor: color }} />,
  }),
)('spoilt data breaks nothing: %s', async (_, sample) => {
  expect(await faultsWhenSpoilt(sample)).toEqual([]);
});
