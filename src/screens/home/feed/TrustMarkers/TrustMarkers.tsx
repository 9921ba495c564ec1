/*
 * Shows pictures with labels in one row that shares out its width and doesn't scroll. Margins
 * asked for by the caller go into the style sheet itself, so the styles depend on props as well as
 * on the theme.
 */
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';
import { type IOuterMargins, outerMargins } from '@/widgets/common/outerMargins';

interface ITrustMarkersProps {
  state?: { cards?: readonly ({ image?: string; label?: string } | null)[]; marginBottom?: number } | null;
  ifApplyMarginHorizontal?: boolean;
}

/** Reasons to trust us, side by side. */
export function TrustMarkers({ state, ifApplyMarginHorizontal }: ITrustMarkersProps) {
  const styles = useThemedStyleSheet(generateStyles, { marginBottom: state?.marginBottom, ifApplyMarginHorizontal });
  const { NEUTRALS } = useTheme().DLS.COLOR;
  // An empty list has to leave before the row is drawn, or the row's margins would still take up
  // space on the page.
  const cards = recordsOf(state?.cards);
  if (cards.length === 0) return null;
  return (
    <View style={styles.row}>
      {cards.map(({ image, label }, index) => (
        <View key={index} style={styles.marker}>
          <OptimizedImage source={{ uri: image }} viewWidth="THIRD" resizeMode="contain" style={styles.picture} />
          <Typography variant="tag-regular" color={NEUTRALS.BLACK} style={styles.label}>
            {textOf(label)}
          </Typography>
        </View>
      ))}
    </View>
  );
}

/**
 * The outer margins are spread last, so a marginTop among them would replace the one set before.
 * Markers start from the same basis and grow alike, which makes them equally wide: three in a row
 * of 330 have 330 - 99 = 231 left over, so each gets 33 + 77 = 110.
 */
function generateStyles(theme: ITheme, margins: IOuterMargins) {
  const { SIZE } = theme.DLS;
  return StyleSheet.create({
    row: { flexDirection: 'row', marginTop: SIZE[3.5], ...outerMargins(theme, margins) },
    marker: {
      flexGrow: 1,
      flexShrink: 1,
      flexBasis: 33,
      alignItems: 'center',
      gap: SIZE[1],
      paddingHorizontal: SIZE[0.25],
    },
    picture: { width: SIZE[6], height: SIZE[6] },
    label: { alignSelf: 'stretch', textAlign: 'center' },
  });
}
