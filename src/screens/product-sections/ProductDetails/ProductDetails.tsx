/*
 * Lays out a list of short texts as chips that wrap onto further rows.
 */
import { StyleSheet, View } from 'react-native';

import DashedChip from '@/lumo/src/components/common/DashedChip';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface IProductDetailsProps {
  data?: readonly string[];
}

/**
 * Kept outside the component, so the chips get the same object on each render.
 */
const CHIP = { width: 'auto', height: 'auto', letterSpacing: 0 };

/** Short facts about a product, each in a chip. */
export function ProductDetails({ data = [] }: IProductDetailsProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // Keeps an empty list from leaving an empty strip on the page.
  if (data.length === 0) return null;
  return (
    <View accessible testID="productDetails" style={styles.strip}>
      {data.map((label, index) => (
        <View key={index} style={styles.detail}>
          <DashedChip label={label} config={CHIP} />
        </View>
      ))}
    </View>
  );
}

ProductDetails.context = ['index', 'sectionName'];
ProductDetails.actions = ['onComponentInView'];

/**
 * The gaps between chips come from a right margin, those between rows from rowGap.
 */
const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    strip: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SIZE[1], paddingHorizontal: SIZE[2] },
    detail: { flexShrink: 1, marginRight: SIZE[1] },
  });
