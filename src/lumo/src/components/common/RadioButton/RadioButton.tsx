import { noop } from 'es-toolkit';
import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import CustomPressable from '../CustomPressable';
import { generateStyles, type IRadioButtonState } from './RadioButton.styles';

export interface IRadioButtonProps {
  state: IRadioButtonState;
  actions?: { onClick?: () => void };
  /** What it chooses, for screen readers. */
  accessibilityLabel?: string;
}

/** A radio button that takes the press itself. For one inside a row that does, see `PlainRadioButton`. */
export function RadioButton({ state, actions: { onClick = noop } = {}, accessibilityLabel }: IRadioButtonProps) {
  const styles = useThemedStyleSheet(generateStyles, state);
  return (
    <CustomPressable
      accessibilityRole="radio"
      accessibilityLabel={accessibilityLabel}
      aria-checked={!!state.isChecked}
      hitSlop={14}
      onPress={() => onClick()}
    >
      <View style={styles.outerCircle}>
        <View testID="radioButton" style={styles.innerCircle} />
      </View>
    </CustomPressable>
  );
}
