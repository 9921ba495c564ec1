/*
 * Draws one toast message: an icon picked by the type beside its text, styled from the theme and
 * the type. Without a text it draws nothing.
 */
import { Text, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { generateStyles } from './Toast.styles';
import { AlertOctagonIcon, CheckInCircleIcon } from './ToastIcons';

export interface IToastProps {
  text1?: string;
  /** "good", "bad" or "info". */
  type: string;
}

export function Toast({ text1, type }: IToastProps) {
  const styles = useThemedStyleSheet(generateStyles, { type });
  // Stands after the style hook, because hooks have to run in the same order on each render. An
  // empty string counts as no text.
  if (!text1) return null;
  // "info" and an unknown type get the check mark as well.
  const Icon = type === 'bad' ? AlertOctagonIcon : CheckInCircleIcon;
  return (
    <View style={styles.toast}>
      <Icon style={styles.icon} />
      {/* Typography would set its own, tighter line height. */}
      <Text allowFontScaling={false} style={styles.text}>
        {text1}
      </Text>
    </View>
  );
}
