import type { Sent } from '@/core/shape';
import type { cartPage } from '@/stores/cart/useCartData';
import type { cartRecommendations as recommendations } from '@/stores/cart/useRecommendedCart';

import type { Bill } from '../cart/bill.ts';
import { rupees } from '../rupees.ts';
import { MILESTONES } from './offers.ts';

const mileStones = MILESTONES.map(({ code, amount, from }) => ({
  mileStoneValue: from,
  mileStoneHeaderText: `Add products worth <b>incentiveValue</b> to save <b>${rupees(amount)}</b>`,
  mileStoneAchievedText: 'You have unlocked our best offer!',
  mileStoneCouponCodeText: `You have unlocked <b>${rupees(amount)} off</b>`,
  mileStoneCouponCode: code,
}));

function consultConfig(origin: string) {
  const sheet = {
    toggleText: 'Call me right away',
    languageList: ['English', 'Hindi'],
    options: [{ optionTitle: 'Language' }, { optionTitle: 'Date' }, { optionTitle: 'Time' }],
    doctorImage: `${origin}/images/doctor-cut-out.svg`,
  };
  return {
    prescriptionPreview: {
      crossButtonImage: `${origin}/images/icons/close.svg`,
      rxSymbolImage: `${origin}/images/icons/prescription.svg`,
    },
    appointmentBottomSheetConfig: {
      ia: { ...sheet, title: 'Talk to a doctor for free', subTitle: 'The doctor calls once your order is placed' },
      schedule: { ...sheet, title: 'Book a free consultation', subTitle: 'It is booked along with your order' },
    },
  };
}

/** What the coupon takes off that products of this value have unlocked. */
const savedByMilestone = (subtotal: number): number => MILESTONES.findLast(({ from }) => from <= subtotal)?.amount ?? 0;

/** What the cart's pages say. No milestone's coupon is to take the place of one that saves more. */
export const cartPageData = (origin: string, { subtotal, couponDiscount }: Bill) =>
  ({
    topHeader: { activeIndex: 0 },
    walletInfoBanner: {
      image: `${origin}/images/icons/wallet.svg`,
      topInfoText: 'Your wallet can pay towards this order',
      bottomInfoText: 'Use your wallet on the payment page',
    },
    consultConfig: consultConfig(origin),
    cartConfig: {
      applyDiscountConfig: { applyDiscountLabel: 'Apply Discount' },
      availableCoupons: [],
      upsellIncentivization: {
        mileStones,
        hideMileStones: couponDiscount > savedByMilestone(subtotal),
        couponImage: `${origin}/images/icons/tag.svg`,
        buttonFunctionality: 'apply',
      },
      isPlusIcon: true,
      showViewAll: true,
    },
    checkForCODEligibility: true,
  }) satisfies Sent<typeof cartPage>;

export function cartRecommendations(origin: string) {
  const icon = (name: string) => `${origin}/images/icons/${name}.svg`;
  return {
    cartTrustmarker: {
      displayText: 'Trusted by over 20 lakh customers',
      icon: `${origin}/images/shield.svg`,
      trustmarkers: [
        { id: 'tested', image: icon('test'), text: 'Clinically tested' },
        { id: 'discreet', image: icon('parcel'), text: 'Discreet packaging' },
        { id: 'doctors', image: icon('chat'), text: 'Free advice by doctors' },
      ],
    },
    talkToDoctorCallout: {
      unselected: {
        title: 'Not sure what suits you?',
        subtitle: 'A doctor can call you for free after your order',
        selectionBoxText: 'Call me',
        showSelection: true,
      },
      selected: {
        title: 'A doctor will call you',
        subtitle: 'Within a day of your order, for free',
        selectionBoxText: 'Added',
      },
    },
  } satisfies Sent<typeof recommendations>;
}
