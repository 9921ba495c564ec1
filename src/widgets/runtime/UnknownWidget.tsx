/*
 * Draws a dashed box naming the type of a node that has no view, so that the gap shows on the
 * screen. WidgetMap asks `showsUnknownTypes` first and, while EXPO_PUBLIC_GALLERY is unset, leaves
 * such nodes out, so this component isn't drawn at all.
 */
import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';

/** Only builds for developers and checks show what the app can't draw. */
export const showsUnknownTypes = (): boolean => Boolean(process.env.EXPO_PUBLIC_GALLERY);

export function UnknownWidget({ type }: { type: unknown }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.box}>
      <Typography variant="tag-regular">Unknown widget: {textOf(type) || 'without a type'}</Typography>
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    box: {
      margin: SIZE[1],
      padding: SIZE[1],
      borderWidth: STROKE[2],
      borderStyle: 'dashed',
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
  });
