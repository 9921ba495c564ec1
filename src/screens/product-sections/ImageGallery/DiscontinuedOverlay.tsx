/*
 * Lays a dimmed layer over the view that holds it, with an icon and a text in the middle.
 */
import { StyleSheet, View } from 'react-native';

import InfoIcon from '@/lumo/src/components/common/InfoIcon';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

/**
 * Fills its parent, so it must come after the content it is to cover.
 */
export function DiscontinuedOverlay({ text }: { text: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.overlay}>
      <View style={styles.chip}>
        <InfoIcon fillColor="#FFF" />
        <Typography variant="body-base-regular" style={styles.text}>
          {text}
        </Typography>
      </View>
    </View>
  );
}

/**
 * The chip can't grow wider than the padded layer and the text may shrink, so a long text wraps
 * beside the icon rather than pushing past the edge.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    overlay: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      padding: SIZE[2],
      backgroundColor: 'rgba(0, 0, 0, 0.30)',
    },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      maxWidth: '100%',
      padding: SIZE[1],
      borderRadius: BORDER_RADIUS[3],
      backgroundColor: COLOR.TEXT.PRIMARY_TEXT,
    },
    text: { flexShrink: 1, marginHorizontal: SIZE[0.5], color: COLOR.NEUTRALS.WHITE },
  });
