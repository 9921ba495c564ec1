import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { CouponCard, type ICouponCardProps } from './CouponCard';
import type { ICoupon } from './couponList';

export interface ICouponCardListingProps {
  couponCards?: readonly ICoupon[];
  handleCouponDiscount?: ICouponCardProps['actions']['onApplyCoupon'];
  handleWalletRechargeCoupon?: ICouponCardProps['actions']['onRechargeClick'];
}

export function CouponCardListing({
  couponCards = [],
  handleCouponDiscount,
  handleWalletRechargeCoupon,
}: ICouponCardListingProps) {
  const styles = useThemedStyleSheet(generateStyles);
  if (couponCards.length === 0) return null;
  const actions = { onApplyCoupon: handleCouponDiscount, onRechargeClick: handleWalletRechargeCoupon };
  return (
    <View style={styles.cards}>
      {couponCards.map((coupon, place) => (
        <CouponCard key={coupon.id ?? `place-${place}`} {...coupon} actions={actions} />
      ))}
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({ cards: { alignItems: 'center', gap: SIZE[2], width: '100%' } });
