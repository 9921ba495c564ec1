/*
 * Plays a customer who tops up the wallet and pays a consultation from it, each meant to happen
 * once. The guards on `pay` and `consult` stop the customer once a success has been read, so a
 * second sale isn't one they asked for knowingly. `judge` counts the sales of each kind and checks
 * that the doctor heard of every consultation.
 */
import { screen } from '@testing-library/react-native';

import { MEERA } from '../../../backend/data/people.ts';
import { PUPPET_DOCTOR } from '../../consultations';
import { createPayer } from '../paying';
import type { WorldOf } from '../play';

/** One top-up of the wallet, and one consultation that it pays. */
export const wallet: WorldOf = {
  customer: MEERA,
  create(me) {
    // No address is involved, so there is nothing to note before a payment.
    const payer = createPayer(me, () => undefined);
    const hasToppedUp = () => me.hasRead(/added (to your wallet|successfully)|payment success/i);
    const hasBooked = () => me.hasRead(/^SOPatientConsultation$|is booked/);

    return {
      begin: () => me.open('WalletRecharge', { rechargeAmount: 500 }),
      ways: [
        ['WalletRecharge', { rechargeAmount: 500 }],
        ['SOChoosePatient', { doctorId: PUPPET_DOCTOR, formId: 'consult' }],
      ],
      moves: {
        ...payer.moves,
        // This has to come after the spread, so that it replaces the payer's own `pay` and not the
        // reverse.
        pay: async () => hasToppedUp() || payer.moves.pay(),
        addMoney: () => me.press(screen.queryAllByText('Add Money')),
        // Until the patients are there, it does nothing.
        submit: () => me.press(screen.queryAllByText('Selected').length > 0 ? screen.queryAllByText('Submit') : []),
        consult: async () => hasBooked() || me.press(screen.queryAllByText('Pay ₹199')),
      },
      screens: ['MyProfileWallet'],
      async judge(_, backend) {
        const salesOf = (kind: string) => me.sales.filter((sale) => sale.kind === kind);
        for (const kind of ['top-up', 'consultation']) {
          const { length } = salesOf(kind);
          // None at all is accepted, since a payment may never have gone through.
          if (length > 1 && !payer.isPayingAgain) me.find(`The ${kind} was made ${length} times`);
        }
        for (const { id } of salesOf('consultation')) {
          if (backend.doctorOf(Number(id)).heard().length === 0) me.find(`The doctor of ${id} hasn't heard of it`);
        }
      },
    };
  },
};
