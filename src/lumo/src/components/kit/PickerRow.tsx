/*
 * Draws a scrolling row of round radio buttons for pickers that differ just in fill and content.
 * The caller supplies both as functions of the option, and holds the choice.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import CustomPressable from '../common/CustomPressable';

/**
 * `Option` is inferred from the caller's list, so `onSelect` gets the caller's own narrow type
 * back and not a plain string. Options must be unique, since each is its button's key.
 */
interface Props<Option extends string> {
  options: readonly Option[];
  selected?: Option;
  onSelect: (option: Option) => void;
  /**
   * Left out, the circles have no background colour.
   */
  fillOf?: (option: Option) => string;
  children: (option: Option, isSelected: boolean) => ReactNode;
}

/** Round buttons in a row that scrolls, one of them chosen. */
export function PickerRow<Option extends string>({ options, selected, onSelect, fillOf, children }: Props<Option>) {
  return (
    <ScrollView horizontal keyboardShouldPersistTaps="handled" style={styles.row}>
      {options.map((option) => (
        <CustomPressable
          key={option}
          accessibilityRole="radio"
          accessibilityLabel={option}
          aria-checked={option === selected}
          style={[styles.circle, { backgroundColor: fillOf?.(option) }]}
          onPress={() => onSelect(option)}
        >
          {children(option, option === selected)}
        </CustomPressable>
      ))}
    </ScrollView>
  );
}

/**
 * A circle takes 50 and a margin of 10 above and below, 70 in all, which fits the row's limit of
 * 75.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, maxHeight: 75 },
  circle: { alignItems: 'center', justifyContent: 'center', width: 50, height: 50, margin: 10, borderRadius: 50 },
});
