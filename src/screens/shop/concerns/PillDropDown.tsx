/*
 * Draws one pill from its props: an optional count, the text and an optional chevron, in that
 * order. It holds no state; the caller supplies the colours and decides which way the chevron
 * points.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import Chevron from '@/widgets/common/Chevron';

interface IPillDropDownProps {
  text: string;
  /** Of its ground. */
  color?: string;
  /**
   * Above zero it shows a badge and narrows the left padding; at zero, the default, there is no
   * badge.
   */
  subconcernCount?: number;
  showChevron?: boolean;
  /**
   * Set apart from `textStyles`, since the chevron doesn't take its colour from the text. Without
   * it the primary colour is used.
   */
  chevronColor?: string;
  /** Its sheet is open. */
  isSelected?: boolean;
  /**
   * Laid last, over the pill's own styles and over `color`, so a background given here wins.
   */
  pillStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
}

/** The look of a pill. What is around it takes the presses. */
export function PillDropDown({
  text,
  color,
  subconcernCount = 0,
  showChevron,
  isSelected,
  ...look
}: IPillDropDownProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  const primary = COLOR.PRIMARY[500];
  // The chevron is drawn as it comes while the sheet is open and turned by half a circle
  // otherwise.
  return (
    <View style={[styles.pill, subconcernCount > 0 && styles.counting, { backgroundColor: color }, look.pillStyles]}>
      {subconcernCount > 0 && (
        <View style={styles.badge}>
          <Typography variant="tag-regular" color={primary}>
            {subconcernCount}
          </Typography>
        </View>
      )}
      <Typography variant="body-base-regular" color={primary} style={look.textStyles}>
        {text}
      </Typography>
      {showChevron && (
        <View style={!isSelected && styles.pointingDown}>
          <Chevron size={SIZE[2]} color={look.chevronColor ?? primary} />
        </View>
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[0.75],
      height: SIZE[4],
      paddingLeft: SIZE[2],
      paddingRight: SIZE[2],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[2],
      borderColor: COLOR.PRIMARY[500],
    },
    counting: { paddingLeft: SIZE[1] },
    badge: {
      minWidth: SIZE[2.5],
      height: SIZE[2.5],
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.PRIMARY[100],
    },
    pointingDown: { transform: [{ rotate: '180deg' }] },
  });
