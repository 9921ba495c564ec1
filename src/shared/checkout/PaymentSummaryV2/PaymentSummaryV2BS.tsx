import { ScrollView } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import type { IBillingSummary } from '@/stores/cart';

import { type IPaymentSummaryV2Props, PaymentSummaryV2 } from './PaymentSummaryV2';

export interface IPaymentSummaryV2BSProps extends Pick<
  IPaymentSummaryV2Props,
  'isBillingSummary' | 'isPaymentSummary'
> {
  billingSummary?: IBillingSummary;
  isOpen?: boolean;
  onModalClose?: () => void;
  /** Picture of the close button. Without one there is no button. */
  crossIcon?: string;
}

/** A bill in a sheet. */
export function PaymentSummaryV2BS({
  billingSummary,
  isOpen = false,
  onModalClose,
  crossIcon = '',
  isBillingSummary,
  isPaymentSummary,
}: IPaymentSummaryV2BSProps) {
  return (
    <BaseBottomSheet
      visible={isOpen}
      crossIcon={crossIcon}
      onBackButtonPress={onModalClose}
      onBackdropPress={onModalClose}
    >
      <ScrollView>
        <PaymentSummaryV2
          state={billingSummary}
          isBillingSummary={isBillingSummary}
          isPaymentSummary={isPaymentSummary}
        />
      </ScrollView>
    </BaseBottomSheet>
  );
}
