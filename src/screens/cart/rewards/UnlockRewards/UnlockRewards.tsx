/*
 * Draws a reward bar with two lines of white text and an arrow button beside them. The component
 * holds no state: texts and handler come in as props, the colours and sizes from the theme, and a
 * press goes straight to the caller's handler.
 */
import { StyleSheet, View } from 'react-native';
import { Path, Rect, Svg } from 'react-native-svg';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface IUnlockRewardsProps {
  /**
   * Doubles as the button's accessibility label, because the arrow itself has no text to read out.
   */
  title?: string;
  label?: string;
  /**
   * Without a handler the bar still draws, and a press does nothing.
   */
  actions?: { onButtonClick?: () => void };
}

/**
 * Its colours are fixed here, so a change of theme leaves the icon as it is.
 */
const Arrow = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24">
    <Rect width={24} height={24} rx={6} fill="#84B9F1" />
    <Path d="M6 11H14.2L11.1 7.9L12.5 6.5L18 12L12.5 17.5L11.1 16.1L14.2 13H6Z" fill="#254078" />
  </Svg>
);

/** A bar that invites the customer to their rewards. */
export function UnlockRewards({ title, label, actions }: IUnlockRewardsProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.bar}>
      <View style={styles.texts}>
        <Typography variant="body-base-bold" style={styles.title}>
          {title}
        </Typography>
        <Typography variant="tag-regular" style={styles.label}>
          {label}
        </Typography>
      </View>
      <CustomPressable accessibilityLabel={title} hitSlop={10} onPress={() => actions?.onButtonClick?.()}>
        <Arrow />
      </CustomPressable>
    </View>
  );
}

/**
 * Texts take the free width, which keeps the arrow at the right edge.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    bar: {
      alignSelf: 'center',
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      width: '95%',
      padding: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    texts: { flex: 1 },
    title: { color: COLOR.NEUTRALS.WHITE },
    label: { color: COLOR.NEUTRALS.WHITE, opacity: 0.7 },
  });
