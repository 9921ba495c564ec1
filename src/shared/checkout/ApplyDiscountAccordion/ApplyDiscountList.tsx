import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import Chevron from '@/lumo/src/components/common/Chevron';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { type ITheme, useTheme } from '@/lumo/src/theme';

type DiscountType = 'coupon' | 'wallet';

export interface IApplyDiscountListProps {
  title?: string;
  subtitle?: string;
  /** Of the wallet's row, while it is chosen. */
  label?: string;
  discountType?: DiscountType;
  actions?: { onDiscountClick?: (discountType: DiscountType) => void };
}

/** One kind of discount. */
export function ApplyDiscountList(props: IApplyDiscountListProps) {
  const { CART_COUPON_TITLE, CART_COUPON_SUBTITLE } = useLocalisationContext();
  const { title = CART_COUPON_TITLE, subtitle = CART_COUPON_SUBTITLE, label = '' } = props;
  const { discountType = 'coupon', actions } = props;
  const [isActive, setIsActive] = useState(false);
  const styles = useThemedStyleSheet(generateStyles, { isActive });
  const { PRIMARY, TEXT } = useTheme().DLS.COLOR;

  function toggle(): void {
    setIsActive(!isActive);
    actions?.onDiscountClick?.(discountType);
  }

  return (
    <CustomPressable accessibilityRole="checkbox" aria-checked={isActive} style={styles.row} onPress={toggle}>
      <View style={styles.ring}>
        <View style={styles.dot} />
      </View>
      <View style={styles.words}>
        <Typography variant="body-base-bold">{title}</Typography>
        {!!subtitle && (
          <Typography variant="tag-regular" color={TEXT.SECONDARY_TEXT}>
            {subtitle}
          </Typography>
        )}
      </View>
      {discountType === 'wallet' && isActive && (
        <Typography variant="cta-label-sm" color={TEXT.BRAND_TEXT}>
          {label.toUpperCase()}
        </Typography>
      )}
      {discountType === 'coupon' && (
        <View style={styles.right}>
          <Chevron width={10} height={6} color={PRIMARY[500]} />
        </View>
      )}
    </CustomPressable>
  );
}

function generateStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme, { isActive }: { isActive: boolean }) {
  const mark = isActive ? COLOR.PRIMARY[500] : COLOR.DIVIDERS.LIGHT;
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5], paddingVertical: SIZE[1] },
    ring: { padding: SIZE[0.25], borderWidth: STROKE[3], borderColor: mark, borderRadius: BORDER_RADIUS[2] },
    dot: { width: SIZE[1.25], height: SIZE[1.25], borderRadius: BORDER_RADIUS[1], backgroundColor: mark },
    words: { flex: 1 },
    right: { transform: [{ rotate: '90deg' }] },
  });
}
