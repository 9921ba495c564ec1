/*
 * Plays a customer who takes a product from the cart to payment, changes pieces and address on the
 * way, and may order more later. Paying itself comes from `createPayer`, whose moves are mixed
 * with those of the cart. Along the way it notes how many pieces were wanted and which pincodes
 * the page showed at each payment. `judge` holds the address book, payments and orders of the back
 * end against these notes.
 */
import { screen } from '@testing-library/react-native';

import { getCurrentBrand } from '@/config/brand';

import { MEERA } from '../../../backend/data/people.ts';
import { createPayer } from '../paying';
import type { WorldOf } from '../play';

const SKU = `${getCurrentBrand()}1006`;

/**
 * Takes the first six digits in a row. An element that isn't there becomes the text "undefined",
 * which has none, so the answer is undefined as well.
 */
const pincodeIn = (text: unknown) => /\d{6}/.exec(String(text))?.[0];
const pincodeShown = () => pincodeIn(screen.queryByTestId('deliverTo')?.props.children);

/** From the cart to the order. */
export const order: WorldOf = {
  customer: MEERA,
  create(me) {
    // The most pieces that may be ordered over the whole run. Taking a piece out doesn't lower it,
    // so it stays an upper limit and not an exact count.
    let wantedPieces = 2;
    /** What the page said as they paid. */
    const pincodes: (string | undefined)[] = [];
    // The payer calls this before it presses the button, so the pincode is the one in view at that
    // moment and not that of the page that follows.
    const payer = createPayer(me, () => pincodes.push(pincodeShown()));

    return {
      async begin() {
        await me.open('ATCInterstitial', { products: { [SKU]: wantedPieces } });
        await me.pass(2);
        // `getAll` throws if the button is missing, so a run that can't reach the payment ends
        // here instead of playing on.
        await me.press(screen.getAllByTestId('placeOrderCta'));
        await me.pass(3);
      },
      ways: [['Cart'], ['PaymentInterstitial']],
      moves: {
        ...payer.moves,
        /** The likeliest of all: an earlier payment may still be open. */
        payOnceMore: () => payer.moves.pay(),
        placeOrder: () => me.press(screen.queryAllByTestId('placeOrderCta')),
        async addPiece() {
          if (await me.press(screen.queryAllByLabelText(/^incre/i).slice(0, 1))) wantedPieces += 1;
        },
        async orderMore() {
          if (me.sales.length === 0 || !me.dice.chance(0.3)) return;
          // Raised before the page opens, so that a piece which arrives late is already allowed
          // for.
          wantedPieces += 1;
          await me.open('ATCInterstitial', { products: { [SKU]: 1 } });
        },
        takeOutPiece: () => me.press(screen.queryAllByLabelText(/^decre/i).slice(0, 1)),
        tickWallet: () => me.press(screen.queryAllByTestId('walletCheckbox')),
        openAddresses: () => me.press(screen.queryAllByTestId('editDeliveryAddress')),
        async pickAddress() {
          const rows = screen.queryAllByRole('radio', { name: /\d{6}$/ });
          const row = rows.length > 0 ? me.dice.pick(rows) : undefined;
          const pincode = pincodeIn(row?.props.accessibilityLabel);
          // The wish is the pincode and not the whole address, since that is what `judge` can look
          // up for the selected address.
          if (row && pincode && (await me.press([row]))) me.wish('delivery address', pincode, /address/i);
        },
      },
      screens: ['Cart', 'MyProfileOrder'],
      async judge(phone) {
        const { data } = await phone.ask('GET', 'address/V2');
        const book = data?.address as { id: string; pincode: string }[];
        const kept = book.find(({ id }) => id === data?.selectedAddressId)!.pincode;
        me.judgeWish('delivery address', kept);
        const shown = pincodeShown();
        if (me.isSure() && shown && shown !== kept) me.find(`The page says ${shown}, and parcels go to ${kept}`);

        // Catches a cash order confirmed after the customer's last step back, which no later
        // payment has checked.
        payer.judge();
        // Sales without a payment drop out here, and payments without an order do so below.
        const payments = me.sales.flatMap(({ payment }) => payment ?? []);
        for (const { amount, isPlacedByConfirmation } of payments) {
          // The button of a cash order names no price.
          if (!isPlacedByConfirmation && !payer.prices.has(Math.round(amount)))
            me.find(`₹${amount} were paid, and the buttons said ${[...payer.prices].join()}`);
        }
        const orders = payments.flatMap(({ order: made }) => made ?? []);
        const pieces = orders.flatMap(({ lines }) => lines).filter(({ product }) => product.sku === SKU);
        const bought = pieces.reduce((sum, { quantity }) => sum + quantity, 0);
        // Starting from 2 pieces with one added, 3 may be bought, in one order or several; a
        // fourth is a find. Fewer are fine, as not every cart gets paid. Once the customer has
        // agreed to pay again, the limit no longer holds.
        if (bought > wantedPieces && !payer.isPayingAgain)
          me.find(`${bought} pieces were ordered, and ${wantedPieces} put into the cart`);
        for (const { address } of orders) {
          // It is enough that the pincode was shown at one of the payments, as an order isn't
          // matched to its own.
          if (!pincodes.includes(address.pincode))
            me.find(`An order goes to ${address.pincode}, which no page has said`);
        }
      },
    };
  },
};
