import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ICouponRowActions, useCouponRow } from '@/shared/checkout/ApplyDiscount';
import type { UseCartState } from '@/stores/cart';

import { CouponMethodType } from './CouponMethodType';
import { generateStyles } from './Offers.styles';

export interface IOffersProps {
  state?: {
    dynamicState?: { applyDiscountState?: UseCartState['applyDiscountState'] };
    /** What the applied coupon saves. */
    discountedText?: string;
    checkoutConfigCoupons?: unknown;
    /** For a coupon that goes only with its kit. */
    hideRemoveCta?: boolean | number;
  };
  actions?: ICouponRowActions;
}

/** The cart's coupon, or the way to one. */
export function Offers({ state = {}, actions }: IOffersProps) {
  const { dynamicState, discountedText, checkoutConfigCoupons, hideRemoveCta } = state;
  const styles = useThemedStyleSheet(generateStyles);
  const { couponMethodProps, isInForce, openCoupons } = useCouponRow({
    applyDiscountState: dynamicState?.applyDiscountState,
    actions,
    discountedText,
    checkoutConfigCoupons,
  });
  const row = <CouponMethodType {...couponMethodProps} hideRemoveCta={!!hideRemoveCta} />;
  return (
    <View style={styles.section}>
      <Typography variant="subheading-bold" accessibilityRole="header" style={styles.title}>
        Offers & Benefits
      </Typography>
      {isInForce ? row : <CustomPressable onPress={openCoupons}>{row}</CustomPressable>}
    </View>
  );
}
Offers.actions = ['onCouponDiscount', 'onApplyDiscountClick'];
Offers.context = ['applyDiscountState'];
