/*
 * Draws one row of a picker: the item's label and, next to it, a second label while the row is
 * selected. The row keeps no state, so whoever renders it decides which row is selected and passes
 * that in.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { useTheme } from '../../../theme';
import Typography from '../Typography';

export interface PickerItem {
  label?: string;
  value: string | number;
  /** A blank row that lets the first and the last entry reach the window. */
  fakeItem?: boolean;
}

export interface IPickerRowProps {
  item: PickerItem;
  fakeItem: boolean;
  isSelected: boolean;
  /**
   * Fixed by the caller rather than by the text, so a row whose item has no label takes up as much
   * room as the others.
   */
  height: number;
  allItemsColor: string;
  fontSize: number;
  fontFamily: string;
  /**
   * Drawn only on the selected row, and an empty text adds nothing to it.
   */
  selectedItemLabel: string;
  selectedItemLabelStyles?: StyleProp<TextStyle>;
}

export function DynamicallySelectedPickerListItem({
  item,
  height,
  isSelected,
  selectedItemLabel,
  selectedItemLabelStyles,
}: IPickerRowProps) {
  const { NEUTRALS, TEXT } = useTheme().DLS.COLOR;
  return (
    <View style={[styles.row, { height }]}>
      <Typography variant="heading-sm-regular" color={isSelected ? NEUTRALS.BLACK : TEXT.DISABLED_TEXT}>
        {item.label}
      </Typography>
      {isSelected && !!selectedItemLabel && (
        <Typography variant="heading-sm-regular" style={selectedItemLabelStyles}>
          {selectedItemLabel}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
