import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { UseCartState } from '@/stores/cart';

import { generateStyles } from './ApplyDiscount.styles';
import { CouponMethodType } from './CouponMethodType';
import { type ICouponRowActions, useCouponRow } from './couponRow';

export interface IApplyDiscountProps {
  dynamicState?: { applyDiscountState?: UseCartState['applyDiscountState']; prescriptionAvailable?: boolean };
  actions: ICouponRowActions;
  /** What the coupon in force saves. */
  discountedText?: string;
  checkoutConfigCoupons?: unknown;
}

/** A cart's way to the coupons, and the coupon in force. */
export function ApplyDiscount({
  dynamicState: { applyDiscountState, prescriptionAvailable = false } = {},
  actions,
  discountedText,
  checkoutConfigCoupons,
}: IApplyDiscountProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { couponMethodProps, isInForce, openCoupons } = useCouponRow({
    applyDiscountState,
    actions,
    discountedText,
    checkoutConfigCoupons,
    prescriptionAvailable,
  });
  const row = <CouponMethodType {...couponMethodProps} />;
  return (
    <View style={styles.card}>{isInForce ? row : <CustomPressable onPress={openCoupons}>{row}</CustomPressable>}</View>
  );
}
ApplyDiscount.actions = ['onCouponDiscount', 'onApplyDiscountClick'];
ApplyDiscount.context = ['applyDiscountState'];
