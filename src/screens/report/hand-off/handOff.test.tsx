import { act, fireEvent, screen } from '@testing-library/react-native';
import { propertiesOf } from '@testing/events';
import { mountApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';

import { navigationRef } from '@/core/navigation/navigationRef';
import { onAddToCartV2 } from '@/stores/cart';
import { EVENT_MAP } from '@/utils/analytics';

import { ISHA, MEERA } from '../../../../backend/data/people.ts';

test('a failed lookup is reported and can be tried again, and a failed add is told', async () => {
  const app = await mountApp({ customer: MEERA });
  for (const path of ['/portal/consult/get-prescription', '/portal/consult/rx-cart']) {
    app.standIn.faults.set({ path, kind: 'failing', times: 1 });
  }
  await open('RxCartAppInterstitial', { scheduleToken: 'rx-1001' });
  await app.until(() => screen.getByText('We could not load your prescription.'));
  await fireEvent.press(screen.getByText('Try again'));
  await app.until(() => expect(app.stack()).toEqual(['Root', 'Cart']));
  await app.until(() => screen.getByText('We could not add the prescribed products to your cart.'));
  expect(await propertiesOf(EVENT_MAP.GET_PRESCRIPTION_FAILED)).toMatchObject([{ message: expect.any(String) }]);
  await act(async () => navigationRef.goBack());

  // The answer alone gets lost.
  app.standIn.faults.set({ path: '/portal/consult/rx-cart', kind: 'lost', times: 1 });
  await open('RxCartAppInterstitial', { scheduleToken: 'rx-1001' });
  await app.until(() => expect(app.stack()).toEqual(['Root', 'RXCart']));
});

test('a failed search for the appointment can be tried again', async () => {
  const app = await mountApp({ customer: ISHA });
  app.standIn.faults.set({ path: '/portal/consult/future-appointment', kind: 'failing' });
  await open('UploadImageInterstitial');
  await app.until(() => screen.getByText('Try again'));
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

  await act(async () => void onAddToCartV2({ product: { sku: 'ZV1001' } }));
  await app.pass(1000);
  app.standIn.faults.set({ path: '/portal/cart/V2', kind: 'failing', times: 1 });
  await open('Search');
  await act(async () => navigationRef.goBack());
  await app.until(() => screen.getByText(/may be out of date/));
});

test('a form link whose action opens a screen above it closes when the customer comes back', async () => {
  const app = await mountApp();
  await open('FormWebViewInterstitial', { action: 'APP_AUTH_NAV', actionData: { path: 'WebPage', url: '/form' } });
  await app.until(() => expect(app.stack()).toEqual(['Root', 'FormWebViewInterstitial', 'Auth']));
  await act(async () => navigationRef.goBack());
  await app.until(() => expect(app.stack()).toEqual(['Root']));
});
