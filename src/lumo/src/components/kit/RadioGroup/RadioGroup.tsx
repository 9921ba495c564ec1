import { noop } from 'es-toolkit';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type IRadioButtonProps, RadioButton } from './RadioButton';

export interface IRadioGroupProps {
  radioButtons: readonly IRadioButtonProps[];
  layout?: 'row' | 'column';
  containerStyle?: StyleProp<ViewStyle>;
  /** Gets the whole list as it is after the press. */
  onPress?: (radioButtons: IRadioButtonProps[]) => void;
}

/** Remembers what was pressed, until it is given another list. */
export function RadioGroup({ radioButtons, layout = 'column', containerStyle, onPress = noop }: IRadioGroupProps) {
  const [given, setGiven] = useState(radioButtons);
  const [buttons, setButtons] = useState(radioButtons);
  if (radioButtons !== given) {
    setGiven(radioButtons);
    setButtons(radioButtons);
  }

  const select = (pressed: IRadioButtonProps) => {
    if (pressed.selected) return;
    const next = buttons.map((button) => ({ ...button, selected: button.id === pressed.id }));
    setButtons(next);
    onPress(next);
    pressed.onPress?.(pressed.id);
  };

  return (
    <View role="radiogroup" style={[styles.group, { flexDirection: layout }, containerStyle]}>
      {buttons.map((button) => (
        <RadioButton key={button.id} {...button} onPress={() => select(button)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { alignItems: 'center' },
});
