import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInWith } from '@testing/answering';
import { standInBackButton } from '@testing/backButton';
import { takeEvents } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';
import type { StandIn } from '@testing/standIn';

import { navigationRef } from '@/core/navigation/navigationRef';
import { crashReporter } from '@/platform/diagnostics/crash-reporting';
import { onAddToCartV2 } from '@/stores/cart';
import { useRewardsStore } from '@/stores/payments';
import { EVENT_MAP } from '@/utils/analytics';

import { cardProviderMapping, SAMPLE_CARDS } from '../../../backend/data/paying/cards.ts';
import { MEERA } from '../../../backend/data/people.ts';
import { walletIdOf } from '../../../backend/features/checkout/eligibility.ts';

const RANGES = '/portal/gateway/cardbins/*';
const SEQUENCE = '/portal/growth/onboarding-sequence';

const pressBackButton = standInBackButton();

/**
 * The findBy queries retry until the element is there, so a tap or an entry can directly follow a
 * step that is still rendering.
 */
const tap = async (text: string) => fireEvent.press(await screen.findByText(text));
const type = async (label: string, text: string) => fireEvent.changeText(await screen.findByLabelText(label), text);
/**
 * Compares the whole stack, so a screen left behind below the top one fails the test too.
 */
const endsAt = (app: MountedApp, ...stack: string[]) => app.until(() => expect(app.stack()).toEqual(stack));

async function open(app: MountedApp, route: string, params?: object): Promise<void> {
  await openScreen(route, params);
  await app.pass(0);
}

/**
 * The amount has a fraction and paymentInfo an entry of its own, by which the tests see that both
 * come back out unchanged.
 */
async function openForm(route: string, params?: object) {
  const app = await mountApp({ customer: MEERA });
  const actions = { handleOnPay: jest.fn(), componentActionsPerform: jest.fn() };
  const paymentData = { amount: 4500.5, method: 'CARD', paymentInfo: { kind: 'own' } };
  // The caller's params are spread last and so can replace the defaults, as one test does with
  // empty actions.
  await open(app, route, { paymentData, cardsState: cardProviderMapping('http://stand.in'), actions, ...params });
  return { app, ...actions };
}

/**
 * The expiry is typed as bare digits and becomes 12/99. The 100 ms at the end are enough for the
 * answer about the card's range, unless a fault holds it up.
 */
async function typeCard(app: MountedApp, number: string, cvv = '739'): Promise<void> {
  await type('Card number', number);
  await type('Valid through (MM/YY)', '1299');
  await type('CVV', cvv);
  await type('Name on card', 'Meera Nair');
  await app.pass(100);
}

async function openPaymentPage(standIn?: StandIn): Promise<MountedApp> {
  const app = await mountApp({ customer: MEERA, standIn });
  await act(async () => void onAddToCartV2({ product: { sku: 'ZV1001' } }));
  await app.pass(500);
  await open(app, 'PaymentInterstitial');
  // The route opened is PaymentInterstitial, but CheckoutPayment ends up in its place, so the
  // helper waits for that.
  await endsAt(app, 'Root', 'CheckoutPayment');
  return app;
}

/**
 * For CARD and LAZYPAY the second press doesn't pay yet: it leads to the card form or to the entry
 * of a code.
 */
async function choose(method: string): Promise<void> {
  await fireEvent.press(await screen.findByTestId(`method-${method}`));
  await fireEvent.press(screen.getByTestId(`pay-${method}`));
}

describe('a new card', () => {
  const button = () => screen.getByTestId('pay-CARD');

  test('is handed over once, when its number is right, and the screen then goes back', async () => {
    const { app, handleOnPay, componentActionsPerform } = await openForm('CardPayment');
    // With its last digit 5 this number has the Luhn sum 61, which is no multiple of 10; the right
    // number, ending in 4, has 60.
    await typeCard(app, '5555555555554445');
    await tap('Proceed to Pay ₹ 4500.5');
    screen.getByText('Invalid Card Number');
    await type('Card number', SAMPLE_CARDS.indian);
    // Correcting the number is enough to remove the message, without another press on the button.
    expect(screen.queryByText('Invalid Card Number')).toBeNull();
    await tap('Save this card for my next order');
    await fireEvent.press(button());
    // The second press comes within the 3 seconds of the hand-over and must not pay again, so one
    // call is expected below.
    await fireEvent.press(button());
    const card = { cardNumber: '5555 5555 5555 4444', expiryDate: '12/99', cvv: '739', name: 'Meera Nair' };
    expect(handleOnPay.mock.calls).toEqual([
      [{ amount: 4500.5, method: 'CARD', paymentInfo: { kind: 'own' }, ...card, tokenize: true }],
    ]);
    expect(componentActionsPerform.mock.calls).toEqual([['SAVED_CARDS', false, { isChecked: true }]]);
    await app.pass(3000);
    expect(app.stack()).toEqual(['Root']);
  });

  test('stays blocked by any one field, whatever is typed into the others', async () => {
    const { app } = await openForm('CardPayment');
    // The last number has the Luhn sum 140 and so passes as correctly typed; it is refused as
    // unsupported, like the two before it.
    for (const number of [SAMPLE_CARDS.foreign, SAMPLE_CARDS.meal, '9999999999999995']) {
      await typeCard(app, number);
      await type('CVV', '123');
      screen.getByText('Unsupported Card');
      expect(button()).toBeDisabled();
    }
    // typeCard enters the three digits 739, too few for this card, so the button stays blocked
    // until a fourth digit is there.
    await typeCard(app, SAMPLE_CARDS.fourDigitCvv);
    expect(button()).toBeDisabled();
    await type('CVV', '1234');
    expect(button()).toBeEnabled();
    await type('Valid through (MM/YY)', '0120');
    screen.getByText('Invalid expiry date');
    expect(button()).toBeDisabled();
  });

  test('is judged by the answer for its own range alone, and asked about again after a failure', async () => {
    const { app } = await openForm('CardPayment');
    // The answer about the foreign card comes after 2 seconds, when another number is in the
    // field. It must not block that one, which is why 2500 ms are passed before the button is
    // checked.
    app.standIn.faults.set({ path: RANGES, kind: 'slow', delay: 2000, times: 1 });
    await typeCard(app, SAMPLE_CARDS.foreign);
    expect(screen.queryByText('Unsupported Card')).toBeNull();
    expect(button()).toBeDisabled();
    await type('Card number', SAMPLE_CARDS.indian);
    await app.pass(2500);
    expect(button()).toBeEnabled();

    app.standIn.faults.set({ path: RANGES, kind: 'failing', times: 1 });
    // Without its last digit the number already has its range, so the single failure is used up
    // here. The full number is then accepted only if the same range is asked about again.
    await typeCard(app, SAMPLE_CARDS.indianVisa.slice(0, -1));
    expect(button()).toBeDisabled();
    await typeCard(app, SAMPLE_CARDS.indianVisa);
    expect(button()).toBeEnabled();
  });

  test('is called unsupported only by an answer, and asked about until there is one', async () => {
    const { app } = await openForm('CardPayment');
    app.standIn.faults.set({ path: RANGES, kind: 'failing', times: 2 });
    await typeCard(app, SAMPLE_CARDS.indianVisa);
    screen.getByText('We could not check this card yet. Trying again…');
    expect(screen.queryByText('Unsupported Card')).toBeNull();
    expect(button()).toBeDisabled();
    // Nothing is typed in these 7 seconds: the form has to get past both failures by asking again
    // on its own.
    await app.pass(7000);
    expect(button()).toBeEnabled();
    expect(screen.queryByText(/could not check/)).toBeNull();
  });

  test('pays only when the chosen reward holds for it', async () => {
    const app = await openPaymentPage();
    await tap('Visa card points');
    // Until the reward has been applied, the store has no final callout to compare with the
    // screen.
    await app.until(() => expect(useRewardsStore.getState().applying).toBe(false));
    await choose('CARD');
    await typeCard(app, SAMPLE_CARDS.indian);
    // The callout's text carries tags that the screen doesn't show as text, so they are cut out
    // before the search.
    screen.getByText(useRewardsStore.getState().callout!.calloutData!.text!.replaceAll(/<.*?>/g, ''));
    expect(button()).toBeDisabled();
    await typeCard(app, SAMPLE_CARDS.indianVisa);
    expect(button()).toBeEnabled();
  });

  test('shows in no event, log, request or route, also when its payment fails', async () => {
    const logs = jest.spyOn(crashReporter, 'record');
    const app = await openPaymentPage();
    await choose('CARD');
    await typeCard(app, SAMPLE_CARDS.indian);
    // Set only now, since the button would stay disabled without a first answer about the range.
    app.standIn.faults.set({ path: RANGES, kind: 'failing' });
    await fireEvent.press(button());
    await app.pass(500);
    // Taken while the payment is still open, as the routes of the card form may be gone after the
    // refusal.
    const routes = navigationRef.getRootState();
    await tap('Decline');
    await app.until(() => screen.getByText('Your Payment has failed!'));

    const events = await takeEvents();
    // This check and the next make sure that events and logs were collected at all; with empty
    // lists the search below would prove nothing.
    expect(events).toContainEqual([EVENT_MAP.PAY_CLICKED, expect.anything()]);
    expect(logs).toHaveBeenCalled();
    const told = JSON.stringify([events, logs.mock.calls, app.standIn.requests, routes]);
    // The CVV is looked for in quotes, since 739 alone could be part of a longer number. The
    // optional backslash finds it also in a body that was JSON text before and is escaped here.
    expect(told).not.toMatch(/5555 ?5555|"739\\?"|12\/99/);
  });
});

test('instalments keep the chosen bank when another is ticked and cancelled', async () => {
  const supportedBanks = [
    { label: 'HDFC Bank', value: 'HDFC', emiOfferId: 'offer' },
    { label: 'ICICI Bank', value: 'ICICI' },
    { label: 'Axis Bank', value: 'AXIS', minimumAmount: 5000 },
  ];
  const { app, handleOnPay } = await openForm('NoCostEmiPayment', { supportedBanks, emi: { cardType: 'CREDIT' } });
  await typeCard(app, SAMPLE_CARDS.emi);
  expect(screen.getByTestId('pay-NO_COST_EMI')).toBeDisabled();
  // 4500.5 over the usual 3 months is 1500.17, rounded to 1500. The same amount is below the 5000
  // that Axis Bank asks for, so that bank is missing from the list.
  screen.getByText('₹1500 a month for 3 months');
  await tap('Select your bank');
  await tap('HDFC Bank');
  expect(screen.queryByText('Axis Bank')).toBeNull();
  // The first Select confirms HDFC. The list is then opened again, ICICI ticked and the choice
  // cancelled; the last Select confirms whatever is ticked on reopening, which must be HDFC.
  for (const text of ['Select', 'HDFC Bank', 'ICICI Bank', 'Cancel', 'HDFC Bank', 'Select']) {
    await tap(text);
    await app.pass(1000);
  }
  await tap('Proceed & pay ₹4500.5');
  expect(handleOnPay.mock.calls).toMatchObject([
    [{ emiBank: 'HDFC', emiOfferId: 'offer', emiTenure: 3, emiType: '', cardType: 'CREDIT', isEmi: true }],
  ]);
});

describe('net banking', () => {
  const featuredBanks = [{ name: 'SBI', value: 'NB_SBI' }];

  test('searches the gateway’s banks, and takes the first choice only', async () => {
    const { app, handleOnPay } = await openForm('NetBankingPayment', { featuredBanks });
    await screen.findByText('Yes Bank');
    // The gateway's answer holds more than banks, and the rest must not be listed.
    expect(screen.queryByText('MobiKwik')).toBeNull();
    expect(app.standIn.requests.find(({ path }) => path.endsWith('/paymentmethods'))?.headers.tljwt).toBeUndefined();
    await type('Search by bank name', 'qq');
    screen.getByText('No results found');
    // Capitals find "Federal Bank" as well, so the search ignores case.
    await type('Search by bank name', 'FE');
    expect(screen.queryByText('Yes Bank')).toBeNull();
    await tap('Federal Bank');
    // The form is still on the screen during its 3 seconds, but a second bank must not be handed
    // over.
    await tap('SBI');
    expect(handleOnPay.mock.calls).toMatchObject([
      [{ selectedBank: { value: 'NB_FED' }, paymentInfo: { kind: 'own', paymentSubType: 'Federal Bank' } }],
    ]);
  });

  test('leaves a screen alone that has opened above it meanwhile', async () => {
    const { app } = await openForm('NetBankingPayment', { featuredBanks });
    await tap('SBI');
    await open(app, 'CredPay');
    // Past the 3 seconds, the form finds that it isn't focused and so doesn't go back, which would
    // close CredPay instead.
    await app.pass(4000);
    expect(app.stack()).toEqual(['Root', 'NetBankingPayment', 'CredPay']);
  });
});

test('a form whose payment nobody takes goes back all the same', async () => {
  const { app } = await openForm('NetBankingPayment', {
    featuredBanks: [{ name: 'SBI', value: 'NB_SBI' }],
    actions: {},
  });
  await tap('SBI');
  // 2900 and 100 ms add up to the 3000 for which a form stays after the hand-over, whether or not
  // somebody took the payment.
  await app.pass(2900);
  expect(app.stack()).toEqual(['Root', 'NetBankingPayment']);
  await app.pass(100);
  expect(app.stack()).toEqual(['Root']);
});

test('a wait that runs out closes its own screen, also from under another', async () => {
  const app = await mountApp();
  await open(app, 'PaymentLoading', { amount: 1200, paymentLoadingData: { waitingTime: 75, subtitle: '' } });
  await screen.findByText('Waiting for confirmation (01:15)');
  screen.getByText('Amount: ₹1200');
  expect(screen.queryByText('Thank you for your patience!')).toBeNull();
  await open(app, 'CredPay');
  // One second more than the 75 of the lower screen, which must vanish without taking CredPay
  // along. CredPay's own countdown of ten minutes then stands near 08:44.
  await app.pass(76_000);
  expect(app.stack()).toEqual(['Root', 'CredPay']);
  screen.getByText(/^Waiting for confirmation\(08:4\d\)$/);

  await tap('Cancel Payment');
  await tap('NO');
  expect(app.stack()).toEqual(['Root', 'CredPay']);
  // Together with the 76 seconds before, this makes 601 and so just passes CredPay's ten minutes.
  await app.pass(525_000);
  expect(app.stack()).toEqual(['Root']);
});

test('a wait without an amount of its own shows the cart’s', async () => {
  const app = await openPaymentPage();
  await open(app, 'PaymentLoading');
  // The pattern wants at least two digits and no leading zero, so an amount of ₹0 would fail.
  expect(await screen.findByText(/^Amount: ₹[1-9]\d+$/)).toBeOnTheScreen();
});

describe('LazyPay', () => {
  const WRONG = 'You’ve entered incorrect OTP';
  // There is one field for each digit, labelled from 1. The last one sends the code, without a
  // press on "Verify number".
  const typeCode = async (code: string) => {
    for (const [place, digit] of code.split('').entries()) await type(`OTP digit ${place + 1}`, digit);
  };
  const count = ({ standIn }: MountedApp, part: string) =>
    standIn.requests.filter(({ path }) => path.includes(part)).length;

  async function startLinking(standIn?: StandIn): Promise<MountedApp> {
    const app = await openPaymentPage(standIn);
    await fireEvent.press(await screen.findByTestId('section-BNPL'));
    await choose('LAZYPAY');
    await app.pass(100);
    return app;
  }

  test('says that a code is wrong until a new one is asked for, which waits its time', async () => {
    const app = await startLinking();
    await typeCode('9999');
    await app.pass(1100);
    screen.getByText(WRONG);
    await tap('Verify number');
    await tap('Resend OTP');
    expect(screen.queryByText(WRONG)).toBeNull();
    // A new code can be asked for after 30 seconds: 21 leave 9, and 9 more bring the button back.
    await app.pass(21_000);
    screen.getByText('Resend in 00:9');
    await app.pass(9000);
    screen.getByText('Resend OTP');
    // Opening the screen and "Resend OTP" asked for one code each. The press on "Verify number"
    // sent nothing, since the code had been refused already, so there is one link call.
    expect(['wallet/authenticate/', 'wallet/link/', 'payment/request'].map((it) => count(app, it))).toEqual([2, 1, 0]);
  });

  test('takes the right code after a wrong one whose refusal isn’t called an error', async () => {
    const link = `wallet/link/${walletIdOf('LAZYPAY', MEERA.id)}`;
    const answers: Record<string, object> = { [link]: { status: false } };
    const app = await startLinking(standInWith(answers));
    await typeCode('9999');
    await app.pass(1100);
    screen.getByText(WRONG);
    delete answers[link];
    await tap('Resend OTP');
    await typeCode('1234');
    await app.until(() => expect(count(app, 'payment/request')).toBe(1));
  });

  // The second value counts the link calls. If linking itself fails it is tried again, which makes
  // two; if only the list of wallets fails, the link holds and the retry just fetches the list.
  test.each([
    ['/portal/wallet/link/*', 2],
    ['/portal/wallet/list-wallets', 1],
  ])('calls no code wrong, and pays only with its tokens, when %s fails once', async (path, links) => {
    const app = await startLinking();
    app.standIn.faults.set({ path, kind: 'failing', times: 1 });
    await typeCode('1234');
    await app.pass(1100);
    expect(screen.queryByText(WRONG)).toBeNull();
    expect(count(app, 'payment/request')).toBe(0);
    await tap('Verify number');
    await app.until(() => expect(count(app, 'payment/request')).toBe(1));
    expect(count(app, 'wallet/link/')).toBe(links);
    // The retry must not report the code as seen or filled a second time.
    expect((await takeEvents()).map(([name]) => name).filter((name) => name?.startsWith('OTP'))).toEqual([
      EVENT_MAP.OTP_SEEN,
      EVENT_MAP.OTP_FILLED,
    ]);
  });
});

describe('after an order', () => {
  const THANKS = 'Your order has been placed.';
  const thank = (app: MountedApp) => open(app, 'OrderProcessing', { thankyouPageRedirection: { orderId: 'ZV7' } });

  function sendSequence({ standIn }: MountedApp, sequence: object[]): void {
    // The old fetch is taken out before it is replaced; otherwise the passing on of other requests
    // would call the new one without end.
    const { fetch } = standIn;
    standIn.fetch = async (input, init) => {
      const isSequence = input instanceof Request && input.url.endsWith(`${SEQUENCE}?page=thankyou`);
      return isSequence ? Response.json({ data: { sequence } }) : fetch(input, init);
    };
  }

  test('nobody waits until the app has heard again who they are', async () => {
    const app = await openPaymentPage();
    // From here on the question who the customer is gets no answer. The order, a product, the cart
    // and the next payment page must come up all the same.
    app.standIn.faults.set({ path: '/portal/user', method: 'GET', kind: 'silent' });
    await choose('CASH_ON_DELIVERY');
    await app.until(() => screen.getByTestId('order-ZV200001'));

    await open(app, 'ProductPage', { urlKey: 'onion-shampoo' });
    await app.until(() => screen.getByTestId('addToCart'));
    await app.pass(1000);
    expect(screen.queryByTestId('modal')).toBeNull();
    await fireEvent.press(screen.getByTestId('addToCart'));
    await app.pass(500);
    await open(app, 'PaymentInterstitial');
    await app.until(() => screen.getByTestId('method-CASH_ON_DELIVERY'));
  });

  test('steps that open no screen end on the tabs', async () => {
    const app = await mountApp({ customer: MEERA });
    // No screen opens for an unknown action, so OrderProcessing is still focused afterwards, says
    // thanks and goes to the tabs itself.
    sendSequence(app, [{ action: 'OF_A_LATER_VERSION' }]);
    await thank(app);
    await app.until(() => expect(app.stack()).toEqual(['Root']));
    screen.getByText(THANKS);
  });

  test('a silent sequence is waited for until its call ends, with thanks once meanwhile', async () => {
    const app = await mountApp({ customer: MEERA });
    app.standIn.faults.set({ path: SEQUENCE, kind: 'silent' });
    await thank(app);
    // One second past the patience of 8 seconds: the thanks are said although nothing is known
    // yet.
    await app.pass(9000);
    screen.getByText(THANKS);
    await pressBackButton();
    await app.pass(45_000);
    // After 54 seconds the call is still open, and the back button pressed meanwhile has done
    // nothing.
    expect(app.stack()).toEqual(['Root', 'OrderProcessing']);
    await endsAt(app, 'Root');
    // The thanks were said for this order during the wait, so its end must not repeat them.
    expect(screen.queryByText(THANKS)).toBeNull();
  });

  // A failure counts as an answer, and a body without content as one with no steps; either way the
  // screen moves on.
  test.each(['failing', 'empty'] as const)('a %s sequence ends on the tabs, with thanks', async (kind) => {
    const app = await mountApp({ customer: MEERA });
    app.standIn.faults.set({ path: SEQUENCE, kind });
    await thank(app);
    await endsAt(app, 'Root');
    screen.getByText(THANKS);
    expect(navigationRef.getRootState()?.routes[0]?.params).toEqual({ orderId: 'ZV7' });
  });

  test('the steps run once with its id, and the way back from them leads to the tabs', async () => {
    const app = await mountApp({ customer: MEERA });
    sendSequence(app, [
      { action: 'WEB_VIEW', actionData: { url: 'https://shop.example/thanks?' } },
      { action: 'APP_NAV', actionData: { path: 'CredPay' } },
    ]);
    const navigate = jest.spyOn(navigationRef, 'navigate');
    // A second's delay keeps the screen waiting long enough for the back button to be tried.
    app.standIn.faults.set({ path: '/*', kind: 'slow', delay: 1000 });
    await thank(app);
    await pressBackButton();
    expect(app.stack()).toEqual(['Root', 'OrderProcessing']);

    await app.until(() => expect(app.route()?.name).toBe('CredPay'));
    // With four screens the loop presses twice and stops at OrderProcessing. Focused again with
    // the same order, that screen runs no steps and goes straight to the tabs.
    for (let above = app.stack().length - 2; above > 0; above -= 1) await pressBackButton();
    await endsAt(app, 'Root');
    // The first call, which opened OrderProcessing, is left out. Two remain, so the return has not
    // run the steps again.
    expect(navigate.mock.calls.slice(1)).toEqual([
      ['WebPage', expect.objectContaining({ url: 'https://shop.example/thanks?orderId=ZV7' })],
      ['CredPay', { orderId: 'ZV7' }],
    ]);
  });
});
