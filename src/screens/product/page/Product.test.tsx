import { act, fireEvent, screen } from '@testing-library/react-native';
import { propertiesOf } from '@testing/events';
import { mountApp } from '@testing/mountApp';
import { createStandIn } from '@testing/standIn';
import { noop } from 'es-toolkit';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { Share } from '@/platform/share';
import { getRecentPdpItemsAsString } from '@/stores/recent-products';
import { EVENT_MAP } from '@/utils/analytics';

import { MEERA } from '../../../../backend/data/people.ts';
import { productWithHabitCard } from '../../../../backend/data/product-page/habits.ts';

/**
 * Wrapped in act so that the updates caused by the navigation are applied before the test goes on.
 */
const open = (params: object) => act(() => navigate('ProductPage', params));
const titleOnShow = () => screen.getByTestId('productName');

test('another size takes the place of the product on the same screen', async () => {
  const { until, stack, route } = await mountApp();
  // The key brings a query string along. The recent products at the end hold plain onion-shampoo,
  // so it has to be cut off on the way.
  await open({ urlKey: 'onion-shampoo?utm_source=mail', source: 'Shop' });
  await until(() => expect(titleOnShow()).toHaveTextContent('Onion Shampoo'));
  await fireEvent.press(screen.getByRole('radio', { name: '400 ml' }));
  await until(() => expect(titleOnShow()).toHaveTextContent('Onion Shampoo, 400 ml'));

  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('400 ml');
  // Still a single ProductPage: the other size has replaced the product in place and not opened a
  // second screen.
  expect(stack()).toEqual(['Root', 'ProductPage']);
  // The page writes the product into its route only after the top is drawn, so this has to be
  // waited for.
  await until(() => expect(route()?.params).toMatchObject({ product: { sku: 'ZV1101' } }));
  expect(await propertiesOf(EVENT_MAP.VARIANT_CLICK)).toMatchObject([
    { 'Base SKU Code': 'ZV1001', 'Product ID': 'onion-shampoo-400-ml', text: '400 ml', 'Variant Position': 2 },
  ]);
  // Each size counts as a page view of its own, and the Source of the first navigation is kept for
  // the second.
  expect(await propertiesOf(EVENT_MAP.PRODUCT_PAGE_VIEWED)).toMatchObject([
    { 'SKU Code': 'ZV1001', Source: 'Shop' },
    { 'SKU Code': 'ZV1101', Source: 'Shop' },
  ]);
  expect(await getRecentPdpItemsAsString()).toBe('onion-shampoo,onion-shampoo-400-ml');
});

test('a navigation to the product on show leaves the page as it is, and the product in its route', async () => {
  const { until, route } = await mountApp();
  await open({ urlKey: 'onion-hair-oil' });
  await until(titleOnShow);
  // This navigation brings parameters without the product, so the page has to put it back without
  // reporting a second view.
  await open({ urlKey: 'onion-hair-oil' });
  await until(() => expect(route()?.params).toMatchObject({ product: { sku: 'ZV1006' } }));
  expect(await propertiesOf(EVENT_MAP.PRODUCT_PAGE_VIEWED)).toHaveLength(1);
});

test('a failed load says why, and is tried again by the button or when the customer comes back', async () => {
  const { standIn, until } = await mountApp();
  await open({ urlKey: 'nothing-we-sell' });
  await until(() => screen.getByText('We could not find this product.'));

  // The first load and the press of the button use up one failure each, so the load on the way
  // back from Auth succeeds.
  standIn.faults.set({ path: '/portal/page/ruro/v2/product/*', kind: 'failing', times: 2 });
  await open({ urlKey: 'onion-hair-oil' });
  await until(() => screen.getByText('Try again'));
  await fireEvent.press(screen.getByText('Try again'));
  // Waits for the second attempt to end; otherwise the missing title could just mean that it is
  // still loading.
  await until(() => expect(screen.queryByLabelText('Loading the product')).toBeNull());
  expect(screen.queryByTestId('productName')).toBeNull();
  await act(() => navigate('Auth'));
  await act(() => navigationRef.goBack());
  await until(titleOnShow);
});

test('a page that can’t be renewed stays as it was, without a word', async () => {
  const { standIn, until, pass } = await mountApp();
  await open({ urlKey: 'onion-hair-oil' });
  await until(titleOnShow);
  await act(() => navigationRef.goBack());
  // Set after the first load, so it is the renewal that fails.
  standIn.faults.set({ path: '/portal/page/ruro/v2/product/*', kind: 'failing', times: 1 });
  // Marks where the earlier requests end, so that the wait below can't be met by the first load.
  const { length } = standIn.requests;
  await open({ urlKey: 'onion-hair-oil' });
  await until(() => expect(standIn.requests.slice(length).some(({ path }) => /v2.product/.test(path))).toBe(true));
  // Leaves time for a message to come up; checked at once, its absence would prove nothing.
  await pass(500);
  expect(titleOnShow()).toBeVisible();
  expect(screen.queryByHintText('Hides this message')).toBeNull();
});

test('a page that stays open over midnight is asked for anew, and so are its cards', async () => {
  const app = await mountApp({ customer: MEERA });
  jest.setSystemTime(new Date().setHours(22));
  await open({ urlKey: productWithHabitCard('ZV').urlKey });
  await app.until(async () => {
    // Whole, in a window that is taller than any page.
    const [list] = screen.container.queryAll(({ props }) => props.data?.at?.(-1)?.type === 'HABIT_CARD');
    // Nothing is laid out in a test, so the list is told by hand how tall its window and its
    // content are. Without that it wouldn't draw the habit card at its end.
    await fireEvent(list!, 'layout', { nativeEvent: { layout: { width: 360, height: 100_000 } }, persist: noop });
    await fireEvent(list!, 'contentSizeChange', 360, 100_000);
    screen.getByText('Add to my routine');
  });
  await fireEvent.press(screen.getByText('Add to my routine'));
  await app.until(() => screen.getByText('Added'));
  await app.turn('background');
  // Nine hours after 22:00 is about 07:00 on the next day, so the app wakes on another date and
  // yesterday's 'Added' must be gone.
  jest.setSystemTime(Date.now() + 9 * 60 * 60 * 1000);
  await app.turn('active');
  expect(await screen.findByText('Add to my routine')).toBeOnTheScreen();
});

test('the page isn’t covered for long while nobody answers who the customer is', async () => {
  const standIn = createStandIn();
  // The request for the customer gets no answer at all, so only the passing of time can take the
  // cover away.
  standIn.faults.set({ path: '/portal/user', kind: 'silent' });
  const { pass, until } = await mountApp({ standIn });
  await open({ urlKey: 'onion-hair-oil' });
  await until(titleOnShow);
  screen.getByTestId('modal');
  await pass(9000);
  expect(screen.queryByTestId('modal')).toBeNull();
});

// The slashes are encoded as %2F, which keeps the whole key within one segment of the path. A bare
// '..' has nothing to encode and would climb a level when the address is resolved, so the path is
// expected to end after product/.
test.each([
  ['../../../../user', '/portal/page/ruro/v2/product/..%2F..%2F..%2F..%2Fuser'],
  ['..', '/portal/page/ruro/v2/product/'],
])('the key %s reaches no other endpoint', async (urlKey, path) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { standIn, until } = await mountApp();
  await open({ urlKey });
  await until(() => expect(standIn.requests.map((request) => request.path)).toContain(path));
});

test('the share button offers the product’s address', async () => {
  const share = jest.spyOn(Share, 'open').mockResolvedValue(true);
  const { until } = await mountApp();
  await open({ urlKey: 'onion-hair-oil' });
  await until(titleOnShow);
  await fireEvent.press(screen.getByTestId('shareProductIcon'));
  // Only the end of the address is matched, which leaves the host open.
  expect(share.mock.calls).toMatchObject([
    [{ title: 'Onion Hair Oil', url: expect.stringMatching(/onion-hair-oil$/) }],
  ]);
});

// A look-up takes both a signed-in customer and a chosen slot. Either a date with its time or
// IASelected counts as chosen; a date alone does not.
test.each([
  [{ selectedId: { date: '2 January', time: '10:00' } }, MEERA, 1],
  [{ IASelected: true }, MEERA, 1],
  [{ selectedId: { date: '2 January' } }, MEERA, 0],
  [{ IASelected: true }, undefined, 0],
])('the appointment is looked up for a customer who chose a slot: case %#', async (slot, customer, lookUps) => {
  const { standIn, until, pass } = await mountApp({ customer });
  // Lets the requests of the app's start go by before the list is emptied, so that only those made
  // after opening the page are counted.
  await pass(1000);
  standIn.requests.length = 0;
  await open({ urlKey: 'onion-hair-oil', ...slot });
  await until(titleOnShow);
  expect(standIn.requests.filter(({ path }) => path.endsWith('/future-appointment'))).toHaveLength(lookUps);
});
