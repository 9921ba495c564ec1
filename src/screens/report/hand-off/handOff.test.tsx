/*
 * Runs the hand-off screens inside a mounted app against a simulated backend whose requests can be
 * made to fail, lose their answer or stay silent. Each test opens a screen by name, waits until a
 * text, a stack of screens or a request appears, and so checks what the customer is told and where
 * they end up.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { propertiesOf } from '@testing/events';
import { mountApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';

import { navigationRef } from '@/core/navigation/navigationRef';
import { resetCustomer } from '@/session/customer';
import { endLogin } from '@/session/user';
import { onAddToCartV2 } from '@/stores/cart';
import { EVENT_MAP } from '@/utils/analytics';
import { getRxAppointmentID } from '@/utils/storedFacts';

import { ISHA, MEERA } from '../../../../backend/data/people.ts';

test('a failed lookup or add is told in the cart, and the appointment is kept whose products came in', async () => {
  const app = await mountApp({ customer: MEERA });
  const follow = () => open('RxCartAppInterstitial', { scheduleToken: 'rx-1001' });
  app.standIn.faults.set({ path: '/portal/consult/get-prescription', kind: 'failing', times: 1 });
  await follow();
  await app.until(() => screen.getByText('Something went wrong while fetching user prescription details!'));
  // The interstitial is gone from the stack: its exit replaces it, so going back from the cart
  // doesn't run it again.
  expect(app.stack()).toEqual(['Root', 'Cart']);
  expect(await propertiesOf(EVENT_MAP.GET_PRESCRIPTION_FAILED)).toMatchObject([{ message: expect.any(String) }]);
  // The ID is stored when the add starts, and a failed lookup doesn't get that far.
  expect(await getRxAppointmentID()).toBeNull();
  await act(async () => navigationRef.goBack());

  app.standIn.faults.set({ path: '/portal/consult/rx-cart', kind: 'failing', times: 1 });
  await follow();
  await app.until(() => screen.getByText('We could not add the prescribed products to your cart.'));
  expect(app.stack()).toEqual(['Root', 'Cart']);
  await act(async () => navigationRef.goBack());

  // The answer alone gets lost.
  app.standIn.faults.set({ path: '/portal/consult/rx-cart', kind: 'lost', times: 1 });
  // The add counts as done although its answer is missing, so the way goes on to the
  // prescription's cart.
  await follow();
  await app.until(() => expect(app.stack()).toEqual(['Root', 'RXCart']));
  expect(await getRxAppointmentID()).toBe('DA19874');
  // The stored ID belongs to the customer and has to go with them.
  await act(() => resetCustomer());
  expect(await getRxAppointmentID()).toBeNull();
});

test('a failed search for the appointment is told, and can be tried again', async () => {
  const app = await mountApp({ customer: ISHA });
  // No `times` here: the search keeps failing until `clear`, so the retry succeeds only after
  // that.
  app.standIn.faults.set({ path: '/portal/consult/future-appointment', kind: 'failing' });
  await open('UploadImageInterstitial');
  await app.until(() => screen.getByText('Try again'));
  screen.getByText('Something went wrong. Please try again later.');
  app.standIn.faults.clear();
  await fireEvent.press(screen.getByText('Try again'));
  await app.until(() => expect(app.stack()).toEqual(['Root', 'UploadImages']));
  expect(app.route()?.params).toEqual({ category: 'hair', scheduleToken: expect.stringMatching(/^schedule-/) });
});

test('under a prescription, a cart that can’t be had can be asked for again', async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: '/portal/cart/V2', kind: 'failing' });
  await open('DownloadPrescriptionScreen', { fileUrl: '/prescription.pdf' });
  await app.until(() => screen.getByText('We could not load your cart.'));
  app.standIn.faults.clear();
  await fireEvent.press(screen.getByText('Try again'));
  await app.until(() => expect(screen.getByTestId('placeOrderCta')).toBeEnabled());

  // With a product in the cart, the next failed read is told in a message instead; the footer's
  // own failure text needs an empty cart.
  await act(async () => void onAddToCartV2({ product: { sku: 'ZV1001' } }));
  await app.pass(1000);
  app.standIn.faults.set({ path: '/portal/cart/V2', kind: 'failing', times: 1 });
  await open('Search');
  await act(async () => navigationRef.goBack());
  await app.until(() => screen.getByText('Something went wrong please try again!'));
});

test('a form link’s page opens once, above a screen that closes when the customer comes back', async () => {
  const app = await mountApp({ customer: MEERA });
  await open('FormWebViewInterstitial', { action: 'WEB_VIEW', actionData: { url: '/form' } });
  await app.until(() => expect(app.stack()).toEqual(['Root', 'FormWebViewInterstitial', 'WebPage']));
  // The log-out changes what the effect depends on, but the action is over and the screen out of
  // focus, so no second page opens.
  await act(() => endLogin());
  await app.pass(1000);
  expect(app.stack()).toEqual(['Root', 'FormWebViewInterstitial', 'WebPage']);
  // Back in focus with its action over, the interstitial closes itself too; one step back
  // therefore ends at the root.
  await act(async () => navigationRef.goBack());
  await app.until(() => expect(app.stack()).toEqual(['Root']));
});

test('a form link’s action runs again for who is logged out before it has ended', async () => {
  const app = await mountApp({ customer: MEERA });
  // The request stays unanswered, so the action isn't over when the log-out comes, and the changed
  // login state calls for a second one.
  app.standIn.faults.set({ path: '/portal/growth/log-day', kind: 'silent' });
  await open('FormWebViewInterstitial', {
    action: 'ENDPOINT',
    actionData: { endpointUrl: 'growth/log-day', endpointType: 'POST' },
  });
  await app.pass(500);
  await act(() => endLogin());
  await app.until(() =>
    expect(app.standIn.requests.filter(({ path }) => path === '/portal/growth/log-day')).toHaveLength(2),
  );
});
