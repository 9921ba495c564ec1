/*
 * Builds a gallery chapter that shows the one-click purchase blocks with fixed sample data. Each
 * sample is a small component without state, and the chapter object at the end pairs it with a
 * title. The handlers passed down all come from one toast helper, so calling one shows a message.
 */
import { iconUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import {
  BuyNowAppointmentCard,
  BuyNowFreeGift,
  BuyNowPayments,
  BuyNowPaymentSummary,
} from '@/shared/payments/one-click';

import type { IChapter } from '../../types';

/**
 * Returns a handler instead of calling toast at once; without the inner function the message would
 * fire while the JSX is being built.
 */
const tell = (text: string) => () => toast('success', text);

const Product = () => (
  <BuyNowAppointmentCard
    isRx
    productName="Hair Growth Solution, 60 ml"
    productTypeImage={iconUrl('prescription')}
    productSubtitle="Sold on prescription"
    appointmentTitle="Free doctor consultation"
    appointmentSubtitle="A doctor will call you"
    appointmentTime="11:30 AM on 24 Jun"
    editAppointmentImage={iconUrl('edit')}
    onEditClick={tell('Opens the booking sheet')}
  />
);

const Gift = () => (
  <BuyNowFreeGift
    title="A free gift worth ₹#{PRODUCT_PRICE} is yours"
    productTitle="Travel Pouch"
    productPrice={499}
    freeImage={iconUrl('gift')}
  />
);

/**
 * Nothing here computes the totals, so they must be kept in step by hand: 699 − 150 − 250 = 299
 * payable, and 150 + 5 = 155 saved.
 */
const Prices = () => (
  <BuyNowPaymentSummary
    totalPayableAmount={299}
    totalSaving={155}
    walletUsedText="used from your wallet"
    amountSummary={[
      { id: 'ITEM_TOTAL', title: 'Item total', value: '₹699' },
      { id: 'ITEM_DISCOUNT', title: 'Discount', value: '– ₹150', showDashedLine: true },
      { id: 'WALLET_AMOUNT', title: 'From your wallet', value: '– ₹250' },
    ]}
    savingSummary={[
      { id: 'OFFER_DISCOUNT', title: 'Offer discount', value: '₹150' },
      { id: 'WALLET_CASHBACK', title: 'Wallet cashback', value: '₹5' },
    ]}
  />
);

const actions = {
  handlePaymentNavigation: tell('Opens the payment page'),
  handleBuyNowOneClickPayment: tell('Pays'),
  handleZeroPaymentOrder: tell('Places the order'),
};

/**
 * Both bars share one set of handlers and differ in their total, 299 against 0, which puts the
 * nothing-to-pay case next to the ordinary one.
 */
const Bars = () => (
  <>
    <BuyNowPayments paymentTitle="PhonePe" totalPayableAmount={299} actions={actions} />
    <BuyNowPayments paymentSubTitle="Safe and secure" totalPayableAmount={0} actions={actions} />
  </>
);

export const oneClick: IChapter = {
  title: 'One click',
  samples: [
    { title: 'BuyNowAppointmentCard', Component: Product },
    { title: 'BuyNowFreeGift', Component: Gift },
    { title: 'BuyNowPaymentSummary', Component: Prices },
    { title: 'BuyNowPayments', Component: Bars },
  ],
};
