/*
 * Shows a pressable field with the chosen option's label and, on a press, a bottom sheet of radio
 * rows to choose from. The choice itself lives with the caller: `value` comes in, `onSelect` goes
 * out, and the field changes once a new `value` comes back. The component holds just the open
 * state of the sheet, through the bottom sheet controller. Texts from `config` pass through
 * `textOf` before they are drawn.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { useBottomSheetController, useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import { recordsOf, textOf } from '../../../utils/serverData';
import BaseBottomSheet from '../../common/BaseBottomSheet';
import CustomPressable from '../../common/CustomPressable';
import DownArrow from '../../common/DownArrow';
import Typography from '../../common/Typography';
import RadioIcon from '../RadioIcon';
import { generateStyles } from './DropDown.styles';

export interface IDropDownProps {
  /** May come from the server as it is. */
  config: {
    /** Shown while nothing is chosen. */
    label?: string;
    options?: readonly { label?: string; value: string }[];
  };
  /** The chosen option's value. */
  value?: string;
  /** A filter is as small as its text; in a form it fills the width. */
  dropdownType?: 'FORM' | 'FILTER';
  /** In place of the arrow. */
  icon?: ReactNode;
  onOpen?: () => void;
  /**
   * `index` counts the options that are listed, after those without a label have been dropped.
   * With labels A, none and C, choosing C gives 1.
   */
  onSelect?: (value: string, index: number) => void;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** One choice of several, made in a sheet. */
export function DropDown({
  config,
  value,
  dropdownType = 'FORM',
  icon,
  onOpen,
  onSelect,
  style,
  labelStyle,
  testID,
}: IDropDownProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR } = useTheme().DLS;
  const [isOpen, open, close] = useBottomSheetController();
  // Serves as the field's text while nothing is chosen, as the sheet's heading and as the name
  // that screen readers get for the field and the group.
  const name = textOf(config.label);
  // An option without a label would be an empty row, so it is dropped here, before the lookup
  // below. A `value` that points to such an option therefore counts as nothing chosen.
  const options = recordsOf(config.options).filter((option) => textOf(option.label));
  // Undefined when no option has this value; the field then falls back to `name`. The rows compare
  // with this object and not with the value, so at most one row is checked.
  const chosen = options.find((option) => option.value === value);
  return (
    <>
      <CustomPressable
        testID={testID}
        accessibilityRole="combobox"
        accessibilityLabel={chosen ? `${name}, ${textOf(chosen.label)}` : name}
        aria-expanded={isOpen}
        hitSlop={dropdownType === 'FILTER' ? 6 : 0}
        style={[styles.field, styles[dropdownType], style]}
        onPress={() => {
          open();
          onOpen?.();
        }}
      >
        <Typography
          variant={dropdownType === 'FILTER' ? 'body-base-regular' : 'subheading-regular'}
          numberOfLines={1}
          style={[chosen ? styles.chosenLabel : styles.label, labelStyle]}
        >
          {textOf(chosen?.label) || name}
        </Typography>
        {icon ?? <DownArrow width={10} height={6} viewBox="0 0 14 8" style={styles.arrow} fill={COLOR.PRIMARY[500]} />}
      </CustomPressable>
      <BaseBottomSheet visible={isOpen} onBackdropPress={close} onBackButtonPress={close}>
        <Typography variant="heading-sm-bold" style={styles.title}>
          {name}
        </Typography>
        <ScrollView contentContainerStyle={styles.options}>
          <View role="radiogroup" aria-label={name}>
            {options.map((option, index) => (
              <CustomPressable
                key={option.value}
                accessibilityRole="radio"
                aria-checked={option === chosen}
                style={styles.option}
                onPress={() => {
                  // The sheet is told to close before the caller hears of the choice, so whatever
                  // `onSelect` opens or changes comes after that.
                  close();
                  onSelect?.(option.value, index);
                }}
              >
                <Typography variant="subheading-regular" style={styles.optionLabel}>
                  {textOf(option.label)}
                </Typography>
                <RadioIcon isChecked={option === chosen} />
              </CustomPressable>
            ))}
          </View>
        </ScrollView>
      </BaseBottomSheet>
    </>
  );
}
