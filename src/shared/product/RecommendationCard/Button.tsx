import { ActivityIndicator, StyleSheet } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { ICardLook } from '@/widgets/common/ProductCard';

import { CheckIcon } from './icons';

export const ADD_TO_CART = 'Add To Cart';

interface IButtonProps extends ICardLook {
  label?: string;
  isLoading?: boolean;
  onClick?: () => void;
  isCartUpdating?: boolean;
  productAddedToCart?: boolean;
  addedText?: string;
  fullWidth?: boolean;
  testID?: string;
}

/** Adds a recommended product to the cart. */
export function Button(props: IButtonProps) {
  const { label = ADD_TO_CART, isLoading = true, onClick, isCartUpdating, productAddedToCart, addedText } = props;
  const { isSolidBg, ctaColors, fullWidth, testID } = props;
  const styles = useThemedStyleSheet(generateStyles, { isSolidBg, btnBgColor: ctaColors?.btnBgColor, fullWidth });
  const { PRIMARY } = useTheme().DLS.COLOR;
  const text = productAddedToCart ? addedText : label;
  return (
    <CustomPressable
      accessibilityRole="button"
      accessibilityLabel={text}
      aria-busy={isLoading}
      disabled={isCartUpdating}
      hitSlop={2}
      style={[styles.button, productAddedToCart && styles.added]}
      onPress={() => onClick?.()}
      testID={testID}
    >
      {isLoading ? (
        <ActivityIndicator color={PRIMARY[500]} />
      ) : (
        <>
          {productAddedToCart && <CheckIcon />}
          <Typography variant="cta-label-sm" color={PRIMARY[500]} numberOfLines={1}>
            {text}
          </Typography>
        </>
      )}
    </CustomPressable>
  );
}

const generateStyles = (
  { DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme,
  { isSolidBg, btnBgColor, fullWidth }: { isSolidBg?: boolean; btnBgColor?: string; fullWidth?: boolean },
) =>
  StyleSheet.create({
    button: {
      height: SIZE[5],
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[0.75],
      marginHorizontal: fullWidth ? 0 : SIZE[1],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      borderColor: (isSolidBg && btnBgColor) || COLOR.PRIMARY[500],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    added: { marginHorizontal: SIZE[1], backgroundColor: COLOR.PRIMARY[200] },
  });
