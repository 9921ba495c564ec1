import { Text, type TextProps } from 'react-native';

/** A run inside a text. It takes its look from there, but says itself that it doesn't grow with the phone's font size. */
export const Run = (props: TextProps) => <Text allowFontScaling={false} {...props} />;
