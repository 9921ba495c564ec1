import type { Sent } from '@/core/shape';
import type { bannerOffer, walletCallout as calloutShape } from '@/stores/cart/cartOffers';

import { FREE_SHIPPING_FROM, GIFT_FROM, TOP_UPS } from '../data/offers.ts';
import type { Person } from '../data/people.ts';
import { rupees } from '../rupees.ts';
import type { Bill } from './bill.ts';

const [, RECOMMENDED, LARGEST] = TOP_UPS;

const rechargeSheet = (origin: string) => ({
  title: 'Add money to your wallet',
  subtitle: 'The bonus is yours at once, and pays for this order too',
  tiers: TOP_UPS.map(({ amount, bonus }) => ({
    id: `top-up-${amount}`,
    amount,
    bonus,
    primaryText: `Add <b>${rupees(amount)}</b>`,
    secondaryText: `Get ${rupees(amount + bonus)} in your wallet`,
    cashback: `${rupees(bonus)} bonus`,
    isSelected: amount === RECOMMENDED.amount,
    ...(amount === RECOMMENDED.amount && {
      recommendedText: 'Most chosen',
      image: `${origin}/images/icons/gift-line.svg`,
    }),
  })),
  buttonText: 'Add Money',
  buttonAction: {
    event: 'APP_NAV',
    /* The app adds the amount and the bonus of the chosen tier. */
    eventData: {
      path: 'WalletPaymentInterstitial',
      successScreen: 'WalletPayments',
      successScreenParams: {
        successScreen: 'PaymentInterstitial',
        successLabel: 'Go To Checkout',
        successScreenParams: { shouldFetchWalletPoints: true, forceFetchCart: true },
      },
    },
  },
});

/** An empty wallet is offered a top-up. */
export function walletCallout(customer: Person | undefined, { fromWallet }: Bill, origin: string) {
  if (!customer) return {};
  const { walletPoints: balance } = customer;
  const texts =
    balance > 0
      ? {
          title: `Use ${rupees(balance)} of your wallet`,
          subtitle: fromWallet > 0 ? `${rupees(fromWallet)} used for this order` : '',
          toastMessage: 'One moment, your cart is changing.',
        }
      : {
          title: 'Your wallet is empty',
          subtitle: `Top up and get up to ${rupees(LARGEST.bonus)} extra`,
          toastMessage: 'Please add money to your wallet first.',
        };
  return {
    display: true,
    balance,
    ...texts,
    buttonText: 'Add Money',
    bottomSheetData: rechargeSheet(origin),
  } satisfies Sent<typeof calloutShape>;
}

export function bottomBanner({ hasGift }: Bill, giftTitle: string, origin: string) {
  const offer = (id: string, text: string) =>
    ({ id, text, img: `${origin}/images/icons/${id}.svg` }) satisfies Sent<typeof bannerOffer>;
  return [
    ...(hasGift ? [] : [offer('gift', `Free ${giftTitle} on orders from <b>${rupees(GIFT_FROM)}</b>`)]),
    offer('parcel', `Free shipping on orders from <b>${rupees(FREE_SHIPPING_FROM)}</b>`),
    offer('tag', 'Get <b>10% off</b> with the coupon CARE10'),
  ];
}
