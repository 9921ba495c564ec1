import type { Sent } from '@/core/shape';
import type { topUpPage as pageShape } from '@/screens/wallet/top-up/pageShape';

import { type Brand, BRANDS } from '../brands.ts';
import { BONUS_TIERS, TOP_UPS, topUp } from '../offers.ts';
import { cvvBannerData } from './cards.ts';

const EMI_FROM = 3000;
const TRANSACTIONS = { action: 'APP_AUTH_NAV', actionData: { path: 'MyProfileWallet' } };

const named = (event: string) => ({ event, props: { Page: 'Wallet' } });

/** What the two top-up screens of a brand show. */
export function topUpPage(brand: Brand, origin: string) {
  const { name, colour } = BRANDS[brand];
  const tint = `${colour}1F`;
  const icon = (picture: string) => `${origin}/images/icons/${picture}.svg`;
  const amountField = { defaultValue: '500', rupeeSymbol: '₹', defaultText: 'You get', placeholder: 'Amount' };
  const [SMALL, MEDIUM, LARGE] = TOP_UPS;

  return {
    pageTop: {
      heading: `${name} Wallet`,
      rupeeSymbol: '₹',
      walletImgOrClass: icon('wallet'),
      walletImgOrClassStyles: { width: 72, height: 72 },
      transactionRedirect: {
        ...TRANSACTIONS,
        text: 'View transactions',
        icon: icon('next'),
        iconStyles: { width: 24, height: 24 },
      },
    },
    minRequirement: {
      offerHeading: 'Best offers for you',
      title: `Add ₹${SMALL.amount} or more and get up to 10% extra`,
    },
    bestOffers: {
      cards: TOP_UPS.map(({ amount, bonus }) => ({
        id: amount,
        offerAmountText: 'Add',
        rupeeSymbol: '₹',
        offerAmount: String(amount),
        bonus: `+ ₹${bonus}`,
        bonusText1: 'GET',
        bonusText2: `${(100 * bonus) / amount}%`,
        bonusText3: 'MORE',
        title: amount === SMALL.amount ? 'Most popular' : '',
        active: amount === SMALL.amount,
      })),
    },
    userAmount: { ...amountField, title: 'Or enter an amount' },
    bonusAmountTiers: BONUS_TIERS,
    pillAmounts: [200, 500, 1000].map((amount) => ({ id: amount, amount, rupeeSymbol: '₹' })),
    pageBottom: { cta: 'Proceed To Pay' },
    lumoEvent: { event: 'APP_AUTH_NAV', props: { path: 'WalletPayments', successScreen: 'Root' } },
    lumoAnalytics: {
      walletViewed: named('Wallet Viewed'),
      walletViewedThroughRoute: named('Wallet Viewed With Amount'),
      proceedToPayClicked: named('Wallet Proceed To Pay Clicked'),
      offerItemClicked: named('Wallet Offer Clicked'),
    },
    themePallets: { textColor: colour, backgroundColorLight: tint, backgroundColor: colour },

    rechargeWidget: { heading: { text: `Add money to your <b>${name} Wallet</b>`, variant: 'subheading-regular' } },
    inputField: {
      ...amountField,
      heading: { text: 'Enter an amount' },
      suggestionText: `From <b>₹${EMI_FROM}</b> on you can pay by no-cost EMI.`,
      isEditable: true,
      disabledColor: '#EEEEEE',
    },
    rechargeData: {
      heading: 'Choose a top-up',
      headingVariant: 'body-base-bold',
      config: { paddingVertical: 4 },
      list: [SMALL, MEDIUM, topUp(EMI_FROM), LARGE].map(({ amount, bonus }) => ({
        id: `top-up-${amount}`,
        amount,
        primaryText: `Add <b>₹${amount}</b>`,
        secondaryText: `Get ₹${amount + bonus} in your wallet`,
        cashback: `₹${bonus} bonus`,
        isSelected: amount === MEDIUM.amount,
        ...(amount === MEDIUM.amount && { recommendedText: 'Most chosen', image: icon('gift-line') }),
      })),
    },
    whyUseZVCard: {
      heading: `Why use the ${name} Wallet?`,
      list: [
        { image: icon('gift'), text: 'Extra money', subText: 'Up to <b>10% bonus</b> on a top-up' },
        { image: icon('basket'), text: 'Pay in one tap', subText: 'No card and no code at the checkout' },
        { image: icon('calendar'), text: 'No expiry', subText: 'Your balance waits for your next order' },
      ],
    },
    button: {
      label: 'Add Money',
      subText: 'UPI, cards and more',
      color: '#FFFFFF',
      background: colour,
      subTextColor: '#FFFFFF',
    },
    balanceContainer: {
      title: 'Wallet balance',
      image: icon('wallet'),
      rupeeSymbol: '₹',
      config: { backgroundColor: `${colour}0A` },
      transactionRedirect: { ...TRANSACTIONS, text: 'View transactions', icon: icon('next'), showRedirect: true },
    },
    noCostEmi: {
      enableNoCostEmi: true,
      amount: EMI_FROM,
      buttonLabel: 'No Cost EMI',
      buttonLabelColor: colour,
      buttonBgColor: tint,
      buttonSubText: 'In 3 instalments',
      buttonSubTextColor: colour,
    },
    cardData: { cvvBannerData: cvvBannerData(origin) },
  } satisfies Sent<typeof pageShape>;
}
