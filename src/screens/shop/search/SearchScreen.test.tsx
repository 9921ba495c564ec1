import { act, fireEvent, screen } from '@testing-library/react-native';
import { propertiesOf, takeEvents } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { EVENT_MAP } from '@/utils/analytics';

import { MEERA } from '../../../../backend/data/people.ts';

const QUERIES = '/portal/search/1/indexes/*/queries';
const NOTHING = 'We found nothing for that';

let app: MountedApp;
/**
 * Filters the record anew at each call, so a count inside `app.until` grows as requests come in.
 */
const searches = () => app.standIn.requests.filter(({ path }) => path === QUERIES);
const see = (text: string) => app.until(() => screen.getByText(text));
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Search products'), text);

beforeEach(async () => {
  app = await mountApp({ customer: MEERA });
  await takeEvents();
  // These two parameters come back as `from` and `source` in the event that the first test
  // expects.
  await act(async () => navigate('Search', { from: 'Home', source: 'searchIcon' }));
  await see('Trending');
});

test('a burst of keystrokes is one search and one event, and the service sees no login', async () => {
  // The texts come 50 ms apart, too close together for one of them to be searched for before the
  // next replaces it.
  for (const text of ['o', 'on', 'oni']) {
    await type(text);
    await app.pass(50);
  }
  await see('Search Results');
  // As long as `SETTLING_TIME` in useSearchPage, so the delayed report has been sent by now.
  await app.pass(1500);
  expect(searches()).toHaveLength(1);
  expect(searches()[0]!.headers).not.toHaveProperty('tljwt');
  // `resultCount` is 3 because "oni" has three letters. Both positions are -1 because neither a
  // chip nor a card was pressed.
  expect(await propertiesOf(EVENT_MAP.SEARCH_USED)).toEqual([
    { resultCount: 3, tagPosition: -1, cardPosition: -1, query: 'oni', from: 'Home', source: 'searchIcon' },
  ]);
});

test('what is done with a hit is reported with the places of chip and card', async () => {
  await fireEvent.press(screen.getByRole('button', { name: 'Hair fall' }));
  await see('Search Results');
  // A chip's term gets the prefix `tag_`, and its place counts from 1: the chip at index 2 is
  // reported as 3.
  const place = { query: 'tag_Hair fall', tagPosition: 3 };

  await fireEvent.press(screen.getAllByLabelText('Add to Cart')[0]!);
  const product = { 'Product ID': 'onion-shampoo', MRP: 399, Price: 329, 'Discount percentage': '17% Off' };
  // One press sends two events of the same name, first the one of every add and then the search's
  // own with the places. The match also fixes their number and order.
  expect(await propertiesOf(EVENT_MAP.ADD_TO_CART_CLICK)).toMatchObject([
    { ...product, source: 'Search' },
    { ...product, source: 'Search', ...place, cardPosition: 1 },
  ]);

  await fireEvent.press(screen.getByText('Onion Shampoo'));
  expect(await propertiesOf(EVENT_MAP.SEARCH_PDP)).toMatchObject([
    { ...place, cardPosition: 1, urlKey: 'onion-shampoo' },
  ]);
  expect(await propertiesOf(EVENT_MAP.PRODUCT_CARD_CLICKED)).toMatchObject([{ ...product, Source: 'Search' }]);
});

test('only the latest text’s answer shows, and nothing is called missing before it has come', async () => {
  // Just the first search is held back, for 5000 ms; the one for "keto" is answered at once.
  app.standIn.faults.set({ path: QUERIES, kind: 'slow', delay: 5000, times: 1 });
  await type('xylophone');
  await app.until(() => expect(searches()).toHaveLength(1));
  // A search still under way must not look like one without hits.
  expect(screen.queryByText(NOTHING)).toBeNull();
  await type('keto');
  await see('Search Results');
  // Outlasts the 5000 ms, so the answer for "xylophone" does arrive and has to be ignored.
  await app.pass(6000);
  expect(screen.getByText('Ketoconazole Anti-Dandruff Shampoo')).toBeOnTheScreen();
});

test('a failed search takes the earlier hits away, says so, and is made again by a press', async () => {
  await type('keto');
  await see('Search Results');
  // Set without `times`, so the retry fails too, until the faults are cleared.
  app.standIn.faults.set({ path: QUERIES, kind: 'failing' });
  await type('onion');
  await see('Something went wrong');
  expect(screen.queryByText('Ketoconazole Anti-Dandruff Shampoo')).toBeNull();
  await fireEvent.press(screen.getByText('Try again'));
  // Three requests: "keto", "onion" and the first retry.
  await app.until(() => expect(searches()).toHaveLength(3));
  await see('Something went wrong');

  app.standIn.faults.clear();
  await fireEvent.press(screen.getByText('Try again'));
  await see('Search Results');
});

test('without its page the search works, and nothing tells of that', async () => {
  // Leaves the screen that was opened before the test. The trending answer has a `gcTime` of 0, so
  // it isn't kept and the next opening has to ask again, this time in vain.
  await act(async () => navigationRef.goBack());
  await app.pass(1000);
  app.standIn.faults.set({ path: '/portal/utility/ruro/trending', kind: 'failing' });
  await act(async () => navigate('Search'));
  await app.pass(1000);
  // With no answer the placeholder falls back to an empty text.
  expect(screen.getByLabelText('Search products')).toHaveProp('placeholder', '');
  expect(screen.queryByText('Something went wrong')).toBeNull();
  await type('keto');
  await see('Search Results');
});
