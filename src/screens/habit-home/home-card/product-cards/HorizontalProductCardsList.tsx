/*
 * Lays out product cards from a list, leaving out the hidden ones and drawing nothing when none
 * remains. The actions, progress and native ids it receives go unchanged to each card, next to
 * that card's own entry.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { HorizontalProductCard } from './HorizontalProductCard';
import type { HorizontalProductCardData } from './shape';
import type { IActions } from './useProductCard';

interface IHorizontalProductCardsListProps extends Pick<IActions, 'actions' | 'dynamicState' | 'productCardNativeIds'> {
  data?: readonly HorizontalProductCardData[];
  isHorizontal?: boolean;
}

/** Wide product cards, in a row that scrolls or in a column that its page scrolls. */
export function HorizontalProductCardsList({
  data = [],
  isHorizontal = true,
  ...forCards
}: IHorizontalProductCardsListProps) {
  // The hook has to run before the early return, since React needs the same hooks in the same
  // order at each render.
  const styles = useThemedStyleSheet(generateStyles);
  // every is true for an empty list as well, so no data and nothing but hidden cards both end
  // here.
  if (data.every(({ card }) => card?.isHide)) return null;
  // A hidden entry becomes false, which React draws as nothing. The place still counts hidden
  // entries, so hiding one leaves the keys of the others as they were.
  const cards = data.map(
    (entry, place) =>
      !entry.card?.isHide && (
        // Another product in its place must not inherit the word of success.
        <View key={`${place}-${entry.data?.sku}`} style={[styles.cell, isHorizontal && styles.cellOfRow]}>
          <HorizontalProductCard {...entry} {...forCards} />
        </View>
      ),
  );
  if (!isHorizontal) return <View style={styles.column}>{cards}</View>;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {cards}
    </ScrollView>
  );
}

HorizontalProductCardsList.actions = HorizontalProductCard.actions;
HorizontalProductCardsList.context = HorizontalProductCard.context;

/**
 * Cells in the scrolling row need a fixed width, because a horizontal scroll view sets no limit to
 * its content. In the column they take the width there is.
 */
const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    column: { paddingHorizontal: SIZE[2] },
    row: { gap: SIZE[1], paddingHorizontal: SIZE[1] },
    cell: { marginVertical: SIZE[0.5] },
    cellOfRow: { width: SIZE[39] },
  });
