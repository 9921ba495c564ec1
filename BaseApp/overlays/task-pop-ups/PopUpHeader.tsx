/*
 * Centres a title and subtitle at the top of a pop-up; the questions and the closing screen share
 * it. An absent or empty text is left out, but the padding stays even when both are missing.
 */
import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export function PopUpHeader({ title, subTitle }: { title?: string; subTitle?: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  // The double negation turns an empty text into false; otherwise the empty string itself would
  // land in the View, outside any text element.
  return (
    <View style={styles.header}>
      {!!title && (
        <Typography role="heading" variant="heading-sm-bold" style={styles.title}>
          {title}
        </Typography>
      )}
      {!!subTitle && (
        <Typography variant="body-base-regular" style={styles.subTitle}>
          {subTitle}
        </Typography>
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    // In the sheet's colour, since options scroll beneath it.
    header: { gap: SIZE[0.5], padding: SIZE[2], backgroundColor: COLOR.BACKGROUND[500] },
    title: { textAlign: 'center' },
    subTitle: { textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
  });
