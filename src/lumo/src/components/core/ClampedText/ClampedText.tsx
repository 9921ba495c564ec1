import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { View } from 'react-native';

import { textVariant, useTheme } from '../../../theme';
import { convertHexToRGBA } from '../../../utils';
import Typography, { type ITypographyProps } from '../Typography';

export interface IClampedTextProps extends Omit<ITypographyProps, 'numberOfLines' | 'onLayout'> {
  numberOfLines: number;
  /** Colour of the ground, "#RRGGBB", into which the last line fades. */
  fadeColor?: string;
}

/** The beginning of a text. Where it goes on, the last line fades out. */
export function ClampedText({ numberOfLines, fadeColor, variant, ...text }: IClampedTextProps) {
  const theme = useTheme();
  const { BACKGROUND } = theme.DLS.COLOR;
  const { lineHeight } = textVariant(theme, variant);
  const [goesOn, setGoesOn] = useState(false);
  const maxHeight = lineHeight * numberOfLines;
  const ground = fadeColor || BACKGROUND[500];
  return (
    <View style={{ maxHeight, overflow: 'hidden' }}>
      {/* Heights come rounded to the screen's pixels. */}
      <View
        style={{ flexShrink: 0 }}
        onLayout={({ nativeEvent }) => setGoesOn(nativeEvent.layout.height > maxHeight + 1)}
      >
        <Typography variant={variant} {...text} />
      </View>
      {goesOn && (
        <LinearGradient
          testID="fade"
          colors={[convertHexToRGBA(ground, 0), ground]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={{ position: 'absolute', top: maxHeight - lineHeight, right: 0, width: '50%', height: lineHeight }}
        />
      )}
    </View>
  );
}
