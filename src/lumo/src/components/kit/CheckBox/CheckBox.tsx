/*
 * Draws a box with an optional label, both inside one pressable row, so a press on the label
 * counts too. It keeps no state: the owner has to pass the new `checked` back, or the box stays as
 * it was.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { noop } from 'es-toolkit';
import { StyleSheet } from 'react-native';

import CustomPressable from '../../common/CustomPressable';
import { INK, KitText } from '../look';

export interface ICheckBoxProps {
  label?: string;
  checked?: boolean;
  disabled?: boolean;
  color?: string;
  /** Gets what the box should become. */
  onPress?: (checked: boolean) => void;
}

/**
 * A press hands over the opposite of `checked`: with `checked` false, `onPress` gets true. The
 * `!!label` turns an empty label into `false`, since React Native can't draw a bare string outside
 * a text element.
 */
export function CheckBox({ label, checked = false, disabled = false, color = INK, onPress = noop }: ICheckBoxProps) {
  return (
    <CustomPressable
      accessibilityRole="checkbox"
      aria-checked={checked}
      disabled={disabled}
      style={[styles.row, disabled && styles.disabled]}
      onPress={() => onPress(!checked)}
    >
      <MaterialIcons name={checked ? 'check-box' : 'check-box-outline-blank'} size={24} color={color} />
      {!!label && <KitText>{label}</KitText>}
    </CustomPressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  disabled: { opacity: 0.2 },
});
