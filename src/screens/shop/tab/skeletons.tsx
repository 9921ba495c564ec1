import { range } from 'es-toolkit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

function Bars({ widths }: { widths: readonly number[] }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.bars}>
      {widths.map((width, place) => (
        <SkeletonBone key={place} width={width} height={40} style={styles.bone} />
      ))}
    </View>
  );
}

function AboveCards({ children, testID }: { children: ReactNode; testID: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View accessible role="progressbar" aria-label="Loading" testID={testID} style={styles.page}>
      {children}
      <View style={styles.cards}>
        {range(6).map((place) => (
          <SkeletonBone key={place} width={160} height={305} style={[styles.bone, styles.card]} />
        ))}
      </View>
    </View>
  );
}

/** In the place of the whole shop. */
export const ShopAppShell = () => (
  <AboveCards testID="shop-skeleton">
    <Bars widths={[140, 140, 140, 140]} />
    <Bars widths={[140]} />
  </AboveCards>
);

/** In the place of a tab's products. */
export const ProductsListingAppShell = () => (
  <AboveCards testID="products-skeleton">
    <Bars widths={[100]} />
    <Bars widths={[140]} />
  </AboveCards>
);

const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, gap: SIZE[2], padding: SIZE[2], overflow: 'hidden' },
    bars: { flexDirection: 'row', gap: SIZE[1] },
    cards: { flexDirection: 'row', flexWrap: 'wrap', gap: SIZE[1] },
    bone: { borderRadius: BORDER_RADIUS[1] },
    // Two fit into a row of the narrowest phone too.
    card: { maxWidth: '48.5%' },
  });
