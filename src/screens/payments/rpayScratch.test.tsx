/*
 * Plays cash on delivery payments against slowed backend answers and prints what the customer
 * would see over time. Each run opens the payment page, slows the two paths, chooses the method
 * and then samples the screen while time is moved on by hand. The order matters: openPaymentPage
 * fills the shared app that the other helpers read, and the delay has to be set before the payment
 * starts.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInBackButton } from '@testing/backButton';
import { propertiesOf } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';
import { onAddToCartV2, useCartStore } from '@/stores/cart';
import { EVENT_MAP } from '@/utils/analytics';
import { navigationRef } from '@/core/navigation/navigationRef';
import { MEERA } from '../../../backend/data/people.ts';
import { usePayRun } from '@/shared/payments/engine/run/payRun';

const pressBackButton = standInBackButton();
const out = (text: string) => process.stdout.write(text + '\n');
let app: MountedApp;

/**
 * Puts one product in the cart before it opens PaymentInterstitial, and returns once
 * CheckoutPayment is on top of the stack.
 */
async function openPaymentPage(viaCart = true) {
  app = await mountApp({ customer: MEERA });
  await act(async () => void onAddToCartV2({ product: { sku: 'ZV1001' } }));
  await app.pass(500);
  if (viaCart) { await openScreen('Cart'); await app.pass(2000); }
  await openScreen('PaymentInterstitial');
  await app.until(() => expect(app.stack().at(-1)).toBe('CheckoutPayment'));
}
async function choose(method: string): Promise<void> {
  await fireEvent.press(await screen.findByTestId(`method-${method}`));
  await fireEvent.press(screen.getByTestId(`pay-${method}`));
}
const WORDS = /not confirmed|being placed|has been placed|Missing Cart|cart is empty|Thank|went wrong|try again/i;
/**
 * One line for the whole state: open routes, matching texts, number of modals and stage of the
 * payment run. Being a plain string, it lets watch spot a change by comparison.
 */
const sight = () => {
  const texts = screen.queryAllByText(WORDS).map((it) => String(it.props.children)).join('|');
  const modals = screen.queryAllByTestId('modal').length;
  return `${app.stack().join('>')} [${texts}] modals ${modals} stage ${usePayRun.getState().attempt?.stage}`;
};
/**
 * Samples every quarter second and prints only on a change. The from value just shifts the printed
 * times: watch(20, 8) labels its first sample 8.00 and its last possible one 27.75.
 */
async function watch(seconds: number, from = 0) {
  let before = '';
  for (let at = 0; at < seconds; at += 0.25) {
    const now = sight();
    if (now !== before) out(`  ${(from + at).toFixed(2)} ${now}`);
    before = now;
    await app.pass(250);
  }
}
const late = (delay: number) => {
  for (const path of ['checkout/gokwik-cod', 'payment/polling'])
    app.standIn.faults.set({ path: `/portal/${path}`, kind: 'slow', delay });
};
const told = async () => out(`  told ${JSON.stringify(await propertiesOf(EVENT_MAP.RESERVE))} cart ${useCartStore.getState().cart.totalItems}`);

test.each([5500, 6000, 9000])('late %s, watched', async (delay) => {
  out(`## late ${delay}`);
  await openPaymentPage();
  late(delay);
  await choose('CASH_ON_DELIVERY');
  await watch(25);
  await told();
});

// One second watched and seven in the background make eight, hence the offset of 8 in the second
// watch.
test.each([5500, 6000, 9000])('late %s, in the background from 1 to 8 s', async (delay) => {
  out(`## late ${delay}, background`);
  await openPaymentPage();
  late(delay);
  await choose('CASH_ON_DELIVERY');
  await watch(1);
  await app.turn('background');
  await app.pass(7000);
  await app.turn('active');
  await watch(20, 8);
  await told();
});

// 'stay' opens nothing after OK, and 'Root' goes through navigationRef instead of openScreen. The
// four back presses at the end show which screens are left underneath.
test.each<[string, object?]>([['Cart'], ['Root'], ['ProductPage', { urlKey: 'onion-shampoo' }], ['stay']])('OK, then %s', async (name, params) => {
  out(`## OK then ${name}`);
  await openPaymentPage();
  late(9000);
  await choose('CASH_ON_DELIVERY');
  await app.until(() => screen.getByText('Order not confirmed yet'));
  out('  ' + sight());
  await fireEvent.press(screen.getByText('OK'));
  await app.pass(500);
  out('  after OK ' + sight());
  if (name === 'Root') await act(async () => navigationRef.navigate('Root'));
  else if (name !== 'stay') await openScreen(name, params);
  await watch(15, 6.5);
  await told();
  for (let step = 0; step < 4; step += 1) { await pressBackButton(); await app.pass(1000); out('  back key: ' + sight()); }
});
