import { createContext, type ReactNode, use } from 'react';
import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import CustomPressable from '../../common/CustomPressable';
import PlainRadioButton from '../../common/PlainRadioButton';
import { generateStyles } from './RadioButton.styles';

interface IRadioGroupProps {
  /** Value of the chosen item. */
  value?: string | null;
  onValueChange?: (value: string) => void;
  children?: ReactNode;
}

interface IRadioItemProps {
  value: string;
  /** Colour of the mark when chosen. */
  color?: string;
  uncheckedColor?: string;
  /** No line divides the last item from what follows. */
  isLast?: boolean;
  /** The label. */
  children?: ReactNode;
}

const GroupContext = createContext<Omit<IRadioGroupProps, 'children'>>({});

function Group({ value, onValueChange, children }: IRadioGroupProps) {
  return (
    <GroupContext value={{ value, onValueChange }}>
      <View role="radiogroup">{children}</View>
    </GroupContext>
  );
}

function Item({ value, color, uncheckedColor, isLast = false, children }: IRadioItemProps) {
  const group = use(GroupContext);
  const styles = useThemedStyleSheet(generateStyles, { isLast });
  const { PRIMARY, TEXT } = useTheme().DLS.COLOR;
  const isChecked = group.value === value;
  const checkedColor = color || PRIMARY[500];
  const borderColor = isChecked ? checkedColor : uncheckedColor || TEXT.SECONDARY_TEXT;
  return (
    <CustomPressable
      accessibilityRole="radio"
      aria-checked={isChecked}
      style={styles.item}
      onPress={() => group.onValueChange?.(value)}
    >
      <PlainRadioButton
        isChecked={isChecked}
        checkedColor={checkedColor}
        config={{ radioButtonOuterCircle: { borderColor, opacity: 1 } }}
      />
      <View style={styles.label}>{children}</View>
    </CustomPressable>
  );
}

/** One choice out of several: a `Group` around its `Item`s. */
export const RadioButton = { Group, Item };
