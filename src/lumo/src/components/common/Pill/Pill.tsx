import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { textOf } from '../../../utils/serverData';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';
import { generateStyles } from './Pill.styles';

export interface IPillProps {
  /** Fills the pill. */
  color?: string;
  text?: string;
  /** Address of a vector drawing, shown after the text. */
  icon?: string;
  pillStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
}

/** A small chip of a fixed size, such as a rating or a cashback. */
export function Pill({ color, text, icon, pillStyles, textStyles }: IPillProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.container, { backgroundColor: color }, pillStyles]}>
      <Typography variant="x-small" accessible style={[styles.text, textStyles]} testID="pillText">
        {textOf(text)}
      </Typography>
      <OptimizedImage source={{ uri: icon }} viewWidth="SMALL" resizeMode="contain" style={styles.icon} />
    </View>
  );
}
