import { screen, within } from '@testing-library/react-native';

import type { Customer } from './customer';

/** These need no form. */
const METHOD = /-(MOBIKWIK|CASH_ON_DELIVERY|CRED|PHONEPE_GOKWIK)$/;
const controls = (kind: 'method' | 'pay') =>
  screen.queryAllByTestId(METHOD).filter(({ props }) => props.testID.startsWith(kind));

/** The moves on any page that takes payments. */
export function createPayer(me: Customer, beforePay: () => void) {
  const payer = {
    /** Whether they have said that they want to pay again. */
    isPayingAgain: false,
    moves: {
      openSection: () => me.press(screen.queryAllByTestId(/^section-(WALLETS|UPI)$/)),
      chooseMethod: () => me.press(controls('method')),
      async pay() {
        const buttons = controls('pay');
        if (buttons.length > 0) beforePay();
        await me.press(buttons);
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
