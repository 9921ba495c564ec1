/*
 * Draws a label in a pill, or nothing when `textOf` finds no text in it.
 */
import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { textOf } from '../../../utils/serverData';
import Typography from '../Typography';
import { generateStyles } from './Tag.styles';

export interface ITagProps {
  label?: string;
  textColor?: string;
  backgroundColor?: string;
}

/** A short label on a coloured ground, such as a discount. */
export function Tag({ label, textColor, backgroundColor }: ITagProps) {
  // Stands before the early return because hooks have to run in the same order at each render,
  // also when the label comes or goes.
  const styles = useThemedStyleSheet(generateStyles, { textColor, backgroundColor });
  const text = textOf(label);
  if (!text) return null;
  return (
    <View style={styles.tag}>
      <Typography variant="x-small" numberOfLines={1} style={styles.label} testID={`${text}Tag`}>
        {text}
      </Typography>
    </View>
  );
}
