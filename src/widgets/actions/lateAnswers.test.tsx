/*
 * Mounts the whole app on answers given by path and makes one of them three seconds late, to see
 * what happens when the page or the customer has moved on meanwhile. The first test delays the
 * page itself, the second the call behind its button. In both, the fault is set before the press,
 * or the answer would come too soon.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInWith } from '@testing/answering';
import { mountApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';

import { navigationRef } from '@/core/navigation/navigationRef';
import { refetchPageInFront } from '@/session/changes';
import { useCartStore } from '@/stores/cart';

import { MEERA } from '../../../backend/data/people.ts';

/** A home page with one button, which first asks the back end. */
function pageWith(label: string, secondAction = {}) {
  const data = {
    titleSection: { title: 'Order' },
    progressStages: [{ title: 'Placed' }],
    footerSection: { button: { label, isEnable: true } },
    firstAction: { action: 'ENDPOINT', actionData: { endpointType: 'POST', endpointUrl: 'growth/log' } },
    secondAction,
  };
  return { data: [{ type: 'PROGRESS_TRACKER', identifier: 'step', data: { props: { data } } }] };
}
const LOGGED = { status: true, data: {} };

test('a button is free again for what a page offers that was asked for after the press', async () => {
  // Kept in a variable because the test swaps the home page in it later.
  const answers: Record<string, object> = { 'page/home': pageWith('Confirm order 7'), 'growth/log': LOGGED };
  const standIn = standInWith(answers);
  const app = await mountApp({ customer: MEERA, standIn });
  await app.until(() => screen.getByText('Confirm order 7'));
  standIn.faults.set({ path: '/portal/page/home', kind: 'slow', delay: 3000 });
  await act(async () => void refetchPageInFront());
  // The press falls between the request for the page and its answer, 500 of 3000 ms in.
  await app.pass(500);
  await fireEvent.press(screen.getByRole('button', { name: 'Confirm order 7', disabled: false }));
  answers['page/home'] = pageWith('Confirm order 8');
  await app.until(() => expect(screen.getByRole('button', { name: 'Confirm order 8', disabled: false })).toBeVisible());
});

test('what a late answer puts into the cart doesn’t open that over another tab', async () => {
  const product = { sku: 'ZV1001' };
  // Asks for the cart to be opened as well, which is the step that must not happen here.
  const addition = { action: 'ADD_TO_CART', actionData: { product, shouldNavigateToScreen: true } };
  const standIn = standInWith({ 'page/home': pageWith('Log it', addition), 'growth/log': LOGGED });
  const app = await mountApp({ customer: MEERA, standIn });
  standIn.faults.set({ path: '/portal/growth/log', kind: 'slow', delay: 3000 });
  await app.until(() => screen.getByText('Log it'));
  await fireEvent.press(screen.getByText('Log it'));
  await openScreen('Shop');
  await app.until(() => expect(useCartStore.getState().cart.totalItems).toBe(1));
  // Leaves time for a late navigation, without which the check of the route could pass too early.
  await app.pass(2000);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Shop');
});
