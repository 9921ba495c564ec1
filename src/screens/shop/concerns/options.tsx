/*
 * Draws an option that can be chosen, either as a row with a box or as a tile with a picture. Both
 * are stateless: the caller passes whether the option is chosen and gets each press back, so the
 * mark doesn't change until it renders them again with a new `isChosen`.
 */
import { StyleSheet, View } from 'react-native';

import CheckBox from '@/lumo/src/components/common/CheckBox';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { TickIcon } from '@/lumo/src/components/common/TickIcon';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

interface IOptionProps {
  label: string;
  /**
   * Only tells assistive technology what kind of control this is; the look doesn't depend on it.
   */
  role: 'radio' | 'checkbox';
  isChosen: boolean;
  onPress: () => void;
}

/**
 * `isRound` draws a radio button, with a dot and no tick, and otherwise there is a box with a
 * tick. It is separate from `role`, so a caller that wants a radio button sets both.
 */
export function OptionRow({ label, role, isChosen, onPress, isRound }: IOptionProps & { isRound?: boolean }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY, TEXT } = useTheme().DLS.COLOR;
  return (
    <CustomPressable accessibilityRole={role} aria-checked={isChosen} style={styles.row} onPress={onPress}>
      <Typography variant="body-base-regular" style={styles.label}>
        {label}
      </Typography>
      <CheckBox
        state={{ isChecked: isChosen }}
        config={{
          outerSquareCheckedColor: PRIMARY[500],
          innerSquareCheckedColor: PRIMARY[500],
          outerSquareUncheckedColor: TEXT.SECONDARY_TEXT,
          outerSquareStyle: [styles.box, isRound && styles.round],
          innerSquareStyle: isRound ? [styles.dot, styles.round] : styles.fill,
        }}
      >
        {isChosen && !isRound && <TickIcon width={14} height={12} strokeWidth={1.5} />}
      </CheckBox>
    </CustomPressable>
  );
}

export function OptionTile({ label, role, isChosen, onPress, image }: IOptionProps & { image?: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  // On a tablet a tile is so wide that a picture which filled it would show only a strip.
  const fit = useTheme().BREAKPOINT.isMedium ? 'cover' : 'contain';
  // The picture comes first and fills the tile, so the band with the label lies over its lower
  // edge.
  return (
    <CustomPressable
      accessibilityRole={role}
      aria-checked={isChosen}
      style={[styles.tile, isChosen && styles.chosenTile]}
      onPress={onPress}
    >
      <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode={fit} style={StyleSheet.absoluteFill} />
      <View style={[styles.band, isChosen && styles.chosenBand]}>
        <Typography variant="body-base-bold" numberOfLines={1} style={isChosen && styles.chosenLabel}>
          {label}
        </Typography>
      </View>
    </CustomPressable>
  );
}

/**
 * Two tiles and `SIZE[5]` of space fit side by side in the window, and rounding down keeps them
 * from overflowing by a fraction: were `SIZE[5]` 40 in a window of 375, each would be 167, since
 * 335 / 2 is 167.5. A chosen tile only widens its border, whose colour is set from the start.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE }, DIMENSION }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[2], minHeight: SIZE[6], paddingHorizontal: SIZE[2] },
    label: { flex: 1 },
    box: { width: SIZE[2.5], height: SIZE[2.5], borderRadius: BORDER_RADIUS[0.5] },
    fill: { width: SIZE[2.25], height: SIZE[2.25] },
    dot: { width: SIZE[1.25], height: SIZE[1.25] },
    round: { borderRadius: BORDER_RADIUS[2] },
    tile: {
      width: Math.floor((DIMENSION.window.width - SIZE[5]) / 2),
      height: SIZE[17],
      justifyContent: 'flex-end',
      overflow: 'hidden',
      borderWidth: STROKE[0],
      borderRadius: BORDER_RADIUS[1],
      borderColor: COLOR.PRIMARY[500],
      backgroundColor: COLOR.PRIMARY[100],
    },
    chosenTile: { borderWidth: STROKE[2] },
    band: { alignItems: 'center', padding: SIZE[0.5], backgroundColor: COLOR.PRIMARY[100] },
    chosenBand: { backgroundColor: COLOR.PRIMARY[500] },
    chosenLabel: { color: COLOR.NEUTRALS.WHITE },
  });
