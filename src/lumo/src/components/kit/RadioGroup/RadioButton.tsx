/*
 * Draws one radio button: a circle, with a dot in it when selected, an optional label and an
 * optional description. It keeps no state; a press reports `id`, and whoever owns the choice
 * passes `selected` back. Sizes are rounded to whole device pixels before they are drawn.
 */
import { noop } from 'es-toolkit';
import { PixelRatio, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import CustomPressable from '../../common/CustomPressable';
import { INK, KitText } from '../look';

export interface IRadioButtonProps {
  id: string;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  description?: string;
  descriptionStyle?: StyleProp<TextStyle>;
  color?: string;
  /** As `color`, unless given. */
  borderColor?: string;
  borderSize?: number;
  size?: number;
  selected?: boolean;
  disabled?: boolean;
  /** Where the label stands: beside the circle, or below it. */
  layout?: 'row' | 'column';
  /**
   * Goes on the pressable part, which holds the circle and the label, and not on the description.
   */
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: (id: string) => void;
}

/**
 * At a pixel ratio of 2 the steps are 0.5, so 6.3 becomes 6.5.
 */
const toPixels = (size: number) => PixelRatio.roundToNearestPixel(size);

/**
 * `borderColor` takes its default from `color`, so it has to come after it in the list. The
 * description stands outside the pressable: pressing it does nothing, and it doesn't fade when the
 * button is disabled. A press on a selected button still calls `onPress`; leaving out repeats is
 * up to the owner.
 */
export function RadioButton({
  id,
  label,
  labelStyle,
  description,
  descriptionStyle,
  color = INK,
  borderColor = color,
  borderSize = 2,
  size = 24,
  selected = false,
  disabled = false,
  layout = 'row',
  containerStyle,
  onPress = noop,
}: IRadioButtonProps) {
  // Used for the description as well, so in a row it gets the same left margin of 10 as the label.
  const labelPlace = layout === 'row' ? styles.beside : styles.below;
  // Half the size as radius makes a circle: a size of 24 gives a radius of 12.
  const circle = { width: toPixels(size), height: toPixels(size), borderRadius: toPixels(size / 2) };
  // Half as wide as the circle: a size of 24 gives a dot of 12 with a radius of 6.
  const dot = { width: toPixels(size / 2), height: toPixels(size / 2), borderRadius: toPixels(size / 4) };
  return (
    <View>
      <CustomPressable
        accessibilityRole="radio"
        aria-checked={selected}
        disabled={disabled}
        hitSlop={10}
        style={[styles.button, styles[layout], disabled && styles.disabled, containerStyle]}
        onPress={() => onPress(id)}
      >
        <View style={[styles.circle, circle, { borderWidth: toPixels(borderSize), borderColor }]}>
          {selected && <View testID="dot" style={[dot, { backgroundColor: color }]} />}
        </View>
        {!!label && <KitText style={[labelPlace, labelStyle]}>{label}</KitText>}
      </CustomPressable>
      {!!description && <KitText style={[labelPlace, descriptionStyle]}>{description}</KitText>}
    </View>
  );
}

/**
 * `row` and `column` are looked up by the value of `layout`, so their names must stay the same as
 * its values.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', marginHorizontal: 10, marginVertical: 5 },
  row: { flexDirection: 'row' },
  column: { flexDirection: 'column' },
  disabled: { opacity: 0.2 },
  circle: { alignItems: 'center', justifyContent: 'center' },
  beside: { marginLeft: 10 },
  below: { marginTop: 10 },
});
