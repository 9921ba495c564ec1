/*
 * Draws one card of fixed width: an image, a centred line of text and a further line below it that
 * goes through RenderHtml. Measures and colours come from the theme, and the card keeps no state.
 */
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface IWhyUseCardProps {
  image?: string;
  text?: string;
  /** With simple markup. */
  subText?: string;
}

export function WhyUseCard({ image, text, subText }: IWhyUseCardProps) {
  const styles = useThemedStyleSheet(getStyles);
  // Being accessible makes the card one element for a screen reader, instead of a stop at each
  // text.
  return (
    <View accessible style={styles.card}>
      <OptimizedImage source={{ uri: image }} viewWidth="HALF" resizeMode="contain" style={styles.image} />
      <Typography variant="subheading-regular" style={styles.text}>
        {text}
      </Typography>
      <Typography variant="tag-regular" style={styles.subText}>
        <RenderHtml>{subText}</RenderHtml>
      </Typography>
    </View>
  );
}

/**
 * flexGrow lets a card fill a wrapper that its row has stretched, so cards with short and long
 * texts end at the same height.
 */
const getStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      flexGrow: 1,
      alignItems: 'center',
      gap: SIZE[1],
      width: SIZE[20],
      marginBottom: SIZE[3],
      padding: SIZE[1.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[2],
    },
    image: { width: SIZE[6], height: SIZE[6] },
    text: { textAlign: 'center' },
    subText: { textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
  });
