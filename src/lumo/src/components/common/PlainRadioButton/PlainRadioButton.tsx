import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { generateStyles } from './PlainRadioButton.styles';

export interface IPlainRadioButtonProps {
  isChecked?: boolean;
  checkedColor?: string;
  unCheckedColor?: string;
  /** Laid over the styles of the two circles. */
  config?: { radioButtonOuterCircle?: StyleProp<ViewStyle>; radioButtonInnerCircle?: StyleProp<ViewStyle> };
}

/** The mark of a radio button. The row that it stands in takes the press. */
export function PlainRadioButton({ isChecked = false, checkedColor, unCheckedColor, config }: IPlainRadioButtonProps) {
  const styles = useThemedStyleSheet(generateStyles, { isChecked, checkedColor, unCheckedColor });
  return (
    <View style={[styles.outerCircle, config?.radioButtonOuterCircle]}>
      <View style={[styles.innerCircle, config?.radioButtonInnerCircle]} />
    </View>
  );
}
