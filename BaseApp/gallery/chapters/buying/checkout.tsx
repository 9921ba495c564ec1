import { useState } from 'react';

import { iconUrl } from '@/config/origins';
import { CONSTANTS } from '@/config/texts';
import { toast } from '@/core/toast';
import Button from '@/lumo/src/components/common/Button';
import { useTheme } from '@/lumo/src/theme';
import { CouponFailedModal } from '@/screens/checkout/coupons/CouponFailedModal';
import { DeliveryStatusBanner, ExpectedDeliverySection } from '@/screens/checkout/delivery';
import { CancelButton, OrderConfirmedDetails, OrderDetails } from '@/screens/checkout/order';
import { ApplyDiscountAccordion } from '@/shared/checkout/ApplyDiscountAccordion';
import { CartFooter } from '@/shared/checkout/CartFooter';
import { CartHeader } from '@/shared/checkout/CartHeader';
import { CartText } from '@/shared/checkout/CartText';
import { CashbackSteps } from '@/shared/checkout/CashbackSteps';
import { CouponCopy } from '@/shared/checkout/CouponCopy';
import { PrescriptionRequired } from '@/shared/checkout/PrescriptionRequired';
import { ProgressSteps } from '@/shared/checkout/ProgressSteps';
import { firstTimeUserProgress } from '@/stores/checkout';

import { Row } from '../../Row';
import type { IChapter } from '../../types';

const tell = (what: string) => () => toast('success', what);

const BILL = {
  title: 'Price Details',
  lineItems: [
    { label: 'Item Total', value: '₹1,198' },
    { label: 'Coupon', value: '-₹119.80' },
    { label: 'To Pay', value: '₹1,078.20', isBoldText: true },
  ],
};
const PRICING = { actualPrice: 1198, discountedPrice: 1078.2, savingsBottomText: 'You save ₹119.80' };
const OFFERS = [
  { img: iconUrl('arrived'), text: 'Your order ships <b>free</b>' },
  { img: iconUrl('prescription'), text: 'A doctor’s call comes with every prescription product' },
];
const ADDRESS = ['14 Lake View Road, Indiranagar', 'Bengaluru, Karnataka 560038'];

const Footers = () => (
  <>
    <CartFooter pricing={PRICING} offersBanner={OFFERS} actions={{ onPlaceOrder: tell('Place the order') }} />
    <CartFooter pricing={{ actualPrice: 1198, discountedPrice: 0 }} isTotalAmountZero billingSummary={BILL} />
    <CartFooter pricing={PRICING} title="Save & Proceed" fromScreen="ADDRESS" />
    <CartFooter pricing={PRICING} pageType="ADDRESS" isLoading />
  </>
);

const headerItems = (...titles: string[]) => titles.map((title, id) => ({ id, title }));

const Steps = () => (
  <>
    <ProgressSteps steps={firstTimeUserProgress} activeStep={1} navigateToCheckoutAddress={tell('Go on')} />
    <CartHeader
      headerItems={headerItems('Cart', 'Address', 'Payment')}
      activeIndex={1}
      actions={{ onBackButton: tell('Back') }}
    />
    <CartHeader headerItems={headerItems('Cart', 'Payment')} />
    <CartText title="Your Cart" description="Delivered in plain packaging" dynamicState={{ cartTotalItemCount: 2 }} />
    <CashbackSteps
      steps={[
        'Place your order',
        'The cashback reaches your wallet once the parcel has arrived',
        'Pay with it next time',
      ]}
      bottomNote="Cashback is valid for 90 days."
    />
  </>
);

function Discounts() {
  const [value, setValue] = useState('');
  const chip = { couponDetails: { isApplied: !!value, value }, handleIncentiveButtonClicked: () => undefined };
  const apply = (_: boolean, code: string) => setValue(code);
  return (
    <>
      <CouponCopy {...chip} copyText="CARE50" buttonFunctionality="apply" handleCouponDiscount={apply} />
      <CouponCopy {...chip} copyText="CARE100" handleCouponDiscount={apply} />
      <ApplyDiscountAccordion
        discounts={[{}, { title: 'Wallet', subtitle: '₹250 left', label: 'Use', discountType: 'wallet' }]}
      />
    </>
  );
}

function Dialogs() {
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  return (
    <Row>
      {['Prescription', 'Refused coupon', 'Failed payment'].map((name) => (
        <Button key={name} size="md" variant="secondary" onPress={() => setOpen(name)}>
          {name}
        </Button>
      ))}
      <PrescriptionRequired
        details={CONSTANTS.CART_PRESCRIPTION_DETAILS}
        visible={open === 'Prescription'}
        handleBottomSheetToggle={close}
        actions={{ onContactSupportClick: tell('Contact the support') }}
      />
      {open === 'Refused coupon' && (
        <CouponFailedModal
          title="Coupon not applied"
          subtitle="This coupon has expired."
          handleCloseFailedModal={close}
        />
      )}
      {open === 'Failed payment' && <CouponFailedModal paymentFailed handleCloseFailedModal={close} />}
    </Row>
  );
}

const Order = () => (
  <>
    <OrderConfirmedDetails
      name="Meera"
      orderStatus="your order is confirmed"
      orderDetail="100482"
      deliveryDate="Monday, 4 January"
      shippingDetails={['Meera', ADDRESS.join(', ')]}
    />
    <OrderDetails
      orderData={[
        { title: 'Hair Growth Serum', quantity: 2, pricing: { actualPrice: 699, discountedPrice: 599 } },
        { title: 'Travel Pouch', quantity: 1, pricing: { actualPrice: 299, freeProduct: true } },
      ]}
      receiptV3={BILL}
      actions={{ onProductCardClick: tell('Open the product') }}
    />
    <CancelButton actions={{ onClick: tell('Cancel the order') }} />
  </>
);

function Delivery() {
  const { SUCCESS } = useTheme().DLS.COLOR;
  const status = { title: 'On its way', label: 'Your parcel has left our warehouse.' };
  return (
    <>
      <ExpectedDeliverySection
        date="Monday, 4 January"
        name="Meera"
        shippingDetails={ADDRESS}
        actions={{ onEmailClick: tell('Write an e-mail'), onChatWithUsClick: tell('Open the chat') }}
      />
      <DeliveryStatusBanner deliveryStatusBanner={{ ...status, color: SUCCESS[500], backgroundColor: SUCCESS[100] }} />
    </>
  );
}

export const checkout: IChapter = {
  title: 'Checkout',
  samples: [
    { title: 'CartFooter', Component: Footers },
    { title: 'ProgressSteps, CartHeader, CartText, CashbackSteps', Component: Steps },
    { title: 'CouponCopy, ApplyDiscountAccordion', Component: Discounts },
    { title: 'PrescriptionRequired, CouponFailedModal', Component: Dialogs },
    { title: 'OrderConfirmedDetails, OrderDetails, CancelButton', Component: Order },
    { title: 'ExpectedDeliverySection, DeliveryStatusBanner', Component: Delivery },
  ],
};
