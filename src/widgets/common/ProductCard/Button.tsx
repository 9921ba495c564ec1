import { ActivityIndicator, StyleSheet } from 'react-native';

import { CustomPressableWithDelay } from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';

import type { ICardLook } from './product';

export interface IButtonProps extends ICardLook {
  label: string;
  isLoading?: boolean;
  /** The product has been chosen, and a press takes it back. */
  isAdded?: boolean;
  onClick?: () => void;
}

/** Brings the button up to the height that a finger needs. */
const HIT_SLOP = { top: 2, bottom: 2 };

/** Of the button's place. What the button says itself, such as "Notify Me", is what a screen reader tells. */
export const namesForTesters = (label?: string) =>
  ({ testID: label, accessibilityLabel: label, importantForAccessibility: 'no' }) as const;

/** The button of a product card. */
export function Button({ label, isLoading = true, onClick, ...look }: IButtonProps) {
  const styles = useThemedStyleSheet(generateStyles, look);
  const { BACKGROUND, PRIMARY } = useTheme().DLS.COLOR;
  return (
    <CustomPressableWithDelay
      // So that a list that is only scrolled doesn't flicker.
      delayPressIn={500}
      hitSlop={HIT_SLOP}
      style={styles.button}
      onPress={onClick}
      accessibilityLabel={label}
      aria-busy={isLoading}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={look.isSolidBg ? BACKGROUND[500] : PRIMARY[500]} />
      ) : (
        <Typography variant="cta-label-sm" numberOfLines={1} style={styles.label}>
          {label}
        </Typography>
      )}
    </CustomPressableWithDelay>
  );
}

function generateStyles(
  { DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme,
  look: Pick<IButtonProps, keyof ICardLook | 'isAdded'>,
) {
  const ground = (look.isSolidBg && textOf(look.ctaColors?.btnBgColor)) || COLOR.PRIMARY[500];
  const labelOnGround = textOf(look.ctaColors?.btnLabelColor) || COLOR.NEUTRALS.WHITE;
  const isFilled = look.isSolidBg && !look.isAdded;
  const lightGround = look.isAdded ? COLOR.PRIMARY[100] : COLOR.NEUTRALS.WHITE;
  return StyleSheet.create({
    button: {
      height: SIZE[5],
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: SIZE[1],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      borderColor: ground,
      backgroundColor: isFilled ? ground : lightGround,
    },
    label: { color: isFilled ? labelOnGround : COLOR.PRIMARY[500] },
  });
}
