import { View } from 'react-native';

import Chevron from '@/lumo/src/components/common/Chevron';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { useTheme } from '@/lumo/src/theme';

import { generateStyles } from './ApplyDiscount.styles';
import { type ICouponMethodTypeProps, isCouponInForce, useCouponRemoval } from './couponRow';

export function CouponMethodType(props: ICouponMethodTypeProps) {
  const { isActive = false, value = '', discountedText } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY, SUCCESS, TEXT } = useTheme().DLS.COLOR;
  const texts = useLocalisationContext();
  const remove = useCouponRemoval(props);
  const isInForce = isCouponInForce(props);
  const subtitle = isInForce ? discountedText : texts.CART_COUPON_SUBTITLE;

  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Typography testID="applyCoupon" variant="body-base-bold" color={isInForce ? SUCCESS[500] : undefined}>
          {isInForce ? `'${value}' applied` : texts.CART_COUPON_TITLE}
        </Typography>
        {!!subtitle && (
          <Typography variant="tag-regular" color={TEXT.SECONDARY_TEXT}>
            {subtitle}
          </Typography>
        )}
      </View>
      {isInForce ? (
        <CustomPressable hitSlop={14} disabled={!isActive || !value} onPress={remove}>
          <Typography variant="cta-label-sm" color={TEXT.BRAND_TEXT}>
            {texts.CART_COUPON_REMOVE_LABEL}
          </Typography>
        </CustomPressable>
      ) : (
        <View style={isActive ? styles.down : styles.right}>
          <Chevron color={PRIMARY[500]} />
        </View>
      )}
    </View>
  );
}
