import { screen, within } from '@testing-library/react-native';
import { uniqBy } from 'es-toolkit';

import { type Customer, nameOf } from './customer';

/** These need no form. */
const METHOD = /-(MOBIKWIK|CASH_ON_DELIVERY|CRED|PHONEPE_GOKWIK)$/;
const controls = (kind: 'method' | 'pay') =>
  screen.queryAllByTestId(METHOD).filter(({ props }) => props.testID.startsWith(kind));

/** The moves on any page that takes payments. */
export function createPayer(me: Customer, beforePay: () => void) {
  /** How many cash orders the app has confirmed. */
  const countConfirmed = () =>
    uniqBy(
      me.app.standIn.requests.filter(({ path }) => path.endsWith('/gokwik-cod')),
      ({ body }) => JSON.stringify(body),
    ).length;
  /** The same when they went back. */
  let leftAt = Infinity;

  const payer = {
    /** Whether they have said that they want to pay again. */
    isPayingAgain: false,
    /** What the buttons said that they pressed. */
    prices: new Set<number>(),
    judge(): void {
      if (countConfirmed() > leftAt) me.find('A cash order was confirmed after they had gone back');
      leftAt = Infinity;
    },
    moves: {
      openSection: () => me.press(screen.queryAllByTestId(/^section-(WALLETS|UPI)$/)),
      chooseMethod: () => me.press(controls('method')),
      async pay() {
        if (controls('pay').length === 0 && (await me.press(controls('method')))) await me.pass(0.2);
        const buttons = controls('pay');
        if (buttons.length === 0) return;
        const button = me.dice.pick(buttons);
        payer.judge();
        beforePay();
        payer.prices.add(Number(/₹(\d+)/.exec(nameOf(button))?.[1]));
        await me.press([button]);
      },
      async goBackFromPaying() {
        if (controls('pay').length === 0 || !me.dice.chance(0.3)) return;
        await me.goBack();
        // Below a payment page may lie the one on which they have ordered.
        if (me.app.route()?.name !== 'CheckoutPayment') leftAt = countConfirmed();
      },
      async answerProvider() {
        const sheet = screen.queryByTestId('providerSheet');
        const answer = me.dice.pick(['Pay', 'Pay', 'Decline', 'Close', 'Pay late']);
        if (sheet) await me.press(within(sheet).queryAllByText(answer));
      },
      async payAgain() {
        if (!screen.queryByText('Pay again?')) return;
        if (await me.press(screen.queryAllByText('YES'))) payer.isPayingAgain = true;
      },
    },
  };
  return payer;
}
