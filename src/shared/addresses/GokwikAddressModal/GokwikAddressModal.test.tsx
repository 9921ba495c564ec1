import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { propertiesOf } from '@testing/events';
import { createStandIn, type StandIn } from '@testing/standIn';

import { useAppConfigStore } from '@/config/appConfig';
import { BRAND_CONFIG } from '@/config/brand';
import { postResource } from '@/core/http';
import { resetCustomer } from '@/session/customer';
import { requestInterceptor, responseErrorInterceptor, responseInterceptor } from '@/session/interceptors';
import { useRawUserStore } from '@/session/user';
import { getAddresses, startAddresses, useAddressStore } from '@/stores/addresses';
import { EVENT_MAP } from '@/utils/analytics';

import { GokwikAddressModalWrapper } from '.';
import { KNOWN_TO_PARTNER } from '../../../../backend/data/addresses.ts';

// The three named functions stay real, so work queued through them goes on without the fake clock
// being moved.
jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
startAddresses();

let standIn: StandIn;
let steps: unknown[];

/**
 * The callbacks look `steps` up when they are called, so they write to the array of the current
 * test. An address without an `aid`, or none at all, is noted as 'form empty'.
 */
const sheet = () => (
  <GokwikAddressModalWrapper
    navigateToPayment={() => steps.push('payment')}
    navigateToAddress={(address) => steps.push(`form ${address?.aid ?? 'empty'}`)}
    setShowGokwikAddressBS={() => steps.push('hide')}
  />
);
const saves = () => standIn.requests.filter(({ method }) => method === 'PUT');

beforeEach(async () => {
  standIn = createStandIn();
  steps = [];
  const interceptors = { requestInterceptor, responseInterceptor, responseErrorInterceptor };
  connectCore({
    clientDomain: BRAND_CONFIG.BASE_URL,
    ...interceptors,
    fetch: (...request) => standIn.fetch(...request),
  });
  await resetCustomer();
  useRawUserStore.getState().resetUser();
  useAppConfigStore.getState().setAppConfig({ goKwikAddressesConfig: { isEnabled: true } });
  await postResource('auth/send-otp', { phoneNumber: KNOWN_TO_PARTNER });
  await postResource('auth/V2/verify-otp', { phoneNumber: KNOWN_TO_PARTNER, otp: '1234', firstName: 'Kabir' });
  await getAddresses();
});

/**
 * The text for Mumbai appears once the first address is selected and its delivery time has
 * arrived, so the tests start from a settled sheet.
 */
async function open(): Promise<void> {
  await render(sheet());
  await screen.findByText(/^Delivery to Mumbai/);
}

test('Proceed makes the first address the customer’s own and moves on once', async () => {
  await open();
  await fireEvent.press(screen.getByText('Proceed'));
  await waitFor(() => expect(steps).not.toEqual([]));
  // Reads the addresses again and renders once more, to show that a customer who now has an
  // address is not led on a second time.
  await act(getAddresses);
  await screen.rerender(sheet());

  expect(steps).toEqual(['payment', 'hide']);
  // `toMatchObject` compares the length of arrays too, so this also proves that exactly one PUT
  // was sent; the same holds for the event below.
  expect(saves()).toMatchObject([{ body: { pincode: '400050', addressEmail: 'kabir.shah@example.com' } }]);
  expect(await propertiesOf(EVENT_MAP.ADDRESS_SEEN)).toMatchObject([
    { source: 'Gokwik Bottom Sheet', 'Email Field': true, 'Count of Gokwik Addresses': 2 },
  ]);
});

test('an address without an e-mail is not saved but opened in the form', async () => {
  await open();
  await fireEvent.press(screen.getByRole('radio', { name: /Shanti Kunj/ }));
  await screen.findByText(/^Delivery to Ahmedabad/);
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName(/Shanti Kunj/);
  await fireEvent.press(screen.getByText('Proceed'));
  // The form opens with the chosen second address, gk-7302, and the empty second list shows that
  // no PUT went out.
  expect([steps, saves()]).toEqual([['form gk-7302'], []]);
});

test('the buttons make way while the address is saved, and come back when that fails', async () => {
  await open();
  const answer = Promise.withResolvers<Response>();
  jest.spyOn(standIn, 'fetch').mockReturnValueOnce(answer.promise);
  await fireEvent.press(screen.getByText('Proceed'));
  expect(screen.queryByText('Proceed')).toBeNull();
  answer.resolve(Response.json({ message: 'Try again later.' }, { status: 503 }));
  await screen.findByText('Proceed');
  // After the 503 the customer has been led nowhere and still counts as having no address.
  expect([steps, useAddressStore.getState().hasAddresses]).toEqual([[], false]);
});

// The presses are functions because the table is built before anything is rendered. The backdrop
// and the back button differ: the first opens the empty form and then hides the sheet, the second
// only hides it.
test.each([
  ['Add New Address', () => fireEvent.press(screen.getByText('Add New Address')), ['form empty']],
  ['Edit', () => fireEvent.press(screen.getAllByTestId('editAddressButton')[0]!), ['form gk-7301']],
  ['the backdrop', () => fireEvent.press(screen.getByTestId('backdrop')), ['form empty', 'hide']],
  [
    'the back button',
    () => fireEvent(screen.container.queryAll(({ type }) => type === 'Modal')[0]!, 'requestClose'),
    ['hide'],
  ],
])('%s leads its own way', async (_, press, expected) => {
  await open();
  await press();
  await waitFor(() => expect(steps).toEqual(expected));
});
