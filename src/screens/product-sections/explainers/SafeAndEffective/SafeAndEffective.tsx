/*
 * Lays out a product's claims as a wrapping grid of small pictures with centred labels. The outer
 * component decides whether there is anything to draw and hands each claim to the item component,
 * which takes its styles from the same theme-based generator.
 */
import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import type { claim } from './shape';

type Claim = Shaped<typeof claim>;

export interface ISafeAndEffectiveProps {
  data?: readonly Claim[];
}

function SafeAndEffectiveItem({ label, image }: Claim) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.claim}>
      <OptimizedImage source={{ uri: image }} viewWidth="SMALL" style={styles.picture} />
      <Typography variant="tag-regular" style={styles.label}>
        {label}
      </Typography>
    </View>
  );
}

/** What a product is free of and what it was tested for. */
export function SafeAndEffective({ data }: ISafeAndEffectiveProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // Missing data and an empty list both end here, so no empty grid with margins is left on the
  // page.
  if (!data?.length) return null;
  return (
    <View style={styles.grid}>
      {data.map((item, index) => (
        <SafeAndEffectiveItem key={item.id ?? index} {...item} />
      ))}
    </View>
  );
}

SafeAndEffective.context = ['index', 'sectionName'];
SafeAndEffective.actions = ['onComponentInView'];

/**
 * Every claim has a top margin of SIZE[3] to space wrapped rows. The equal negative margin on the
 * grid cancels it for the first row.
 */
const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    grid: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      maxWidth: SIZE[41],
      marginTop: -SIZE[3],
      marginHorizontal: SIZE[2],
    },
    claim: { alignItems: 'center', width: SIZE[13], marginTop: SIZE[3], marginRight: SIZE[0.5] },
    picture: { width: SIZE[7], height: SIZE[7], marginBottom: SIZE[0.5] },
    label: { textAlign: 'center' },
  });
