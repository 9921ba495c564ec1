import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { BackIcon } from '@/lumo/src/components/common/VideoPlayer/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { formatPrice } from '@/utils/prices';

export interface ICouponHeaderProps {
  cartTotal?: number | string;
  onBackPress: () => void;
}

/** The top bar over the coupons: the way back, and what the cart costs. */
export function CouponHeader({ cartTotal = '', onBackPress }: ICouponHeaderProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.bar}>
      <CustomPressable accessibilityLabel="Back" hitSlop={10} onPress={() => onBackPress()}>
        <BackIcon />
      </CustomPressable>
      <Typography variant="body-base-regular" style={styles.words}>
        Your cart:{' '}
        <Typography variant="body-base-bold" style={styles.words}>
          ₹{formatPrice(cartTotal)}
        </Typography>
      </Typography>
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: SIZE[2],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    words: { color: COLOR.TEXT.BRAND_TEXT },
  });
