import { useState } from 'react';
import { View } from 'react-native';

import { iconUrl } from '@/config/origins';
import Button from '@/lumo/src/components/common/Button';
import CartAppShell from '@/lumo/src/components/common/CartAppShell';
import { useTheme } from '@/lumo/src/theme';
import { PaymentSummaryV2, PaymentSummaryV2BS } from '@/shared/checkout/PaymentSummaryV2';
import type { IBillingSummary } from '@/stores/cart';

import { Row } from '../../Row';
import type { IChapter } from '../../types';

const BILL: IBillingSummary = {
  title: 'Price Details',
  subtitle: 'All taxes included',
  lineItems: [
    { label: 'Item Total', value: '₹1,497' },
    { label: 'Shipping Charges', value: '₹0', subText: 'Free for products worth ₹499 and more', subTextColor: 'grey' },
    { label: 'Discount of the coupon for your first consultation', value: '-₹290', valueColor: 'green' },
    { label: 'Payment Fee', value: 'Free', billingSummary: false },
    { isSeparator: true },
    { label: 'To Pay', value: '₹1,207', isBoldText: true },
  ],
  bottomCallout: { text: 'You save <b>₹290</b> on this order', icon: iconUrl('prescription') },
};

const Bills = () => (
  <>
    <PaymentSummaryV2 state={BILL} isBillingSummary />
    <PaymentSummaryV2 state={BILL} isBillingSummary hideBottomCallout />
  </>
);

function BillInSheet() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Row>
      <Button size="md" variant="secondary" onPress={() => setIsOpen(true)}>
        Show the bill
      </Button>
      <PaymentSummaryV2BS
        billingSummary={BILL}
        isPaymentSummary
        isOpen={isOpen}
        crossIcon={iconUrl('close')}
        onModalClose={() => setIsOpen(false)}
      />
    </Row>
  );
}

function Skeleton() {
  const { SIZE } = useTheme().DLS;
  return (
    <View style={{ height: SIZE[67] + SIZE[13] }}>
      <CartAppShell />
    </View>
  );
}

export const bills: IChapter = {
  title: 'Bills',
  samples: [
    { title: 'PaymentSummaryV2', Component: Bills },
    { title: 'PaymentSummaryV2BS', Component: BillInSheet },
    { title: 'CartAppShell', Component: Skeleton },
  ],
};
