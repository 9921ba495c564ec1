import { View } from 'react-native';

import { COUPON_ANIMATION } from '@/config/animations';
import RightChevron from '@/lumo/src/components/base/RightChevron';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { type ICouponMethodTypeProps, isCouponInForce, useCouponRemoval } from '@/shared/checkout/ApplyDiscount';

import { generateStyles } from './Offers.styles';

export function CouponMethodType(props: ICouponMethodTypeProps & { hideRemoveCta?: boolean }) {
  const { isActive = false, value = '', discountedText, hideRemoveCta } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const texts = useLocalisationContext();
  const remove = useCouponRemoval(props);

  if (!isCouponInForce(props)) {
    return (
      <View style={styles.row}>
        <OptimizedImage source={{ uri: COUPON_ANIMATION }} viewWidth="SMALL" style={styles.icon} />
        <Typography variant="body-base-regular" style={styles.texts}>
          {texts.CART_COUPON_TITLE}
        </Typography>
        <RightChevron />
      </View>
    );
  }
  return (
    <View style={[styles.row, styles.appliedRow]}>
      <View style={styles.texts}>
        <Typography variant="body-base-bold">{`'${value}' applied`}</Typography>
        {!!discountedText && (
          <Typography variant="tag-regular" style={styles.accent}>
            {discountedText}
          </Typography>
        )}
      </View>
      {!hideRemoveCta && (
        <CustomPressable hitSlop={14} disabled={!isActive || !value} onPress={remove}>
          <Typography variant="cta-label-sm" style={styles.accent}>
            {texts.CART_COUPON_REMOVE_LABEL}
          </Typography>
        </CustomPressable>
      )}
    </View>
  );
}
