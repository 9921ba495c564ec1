/*
 * Draws the search's products as one scrolling list, with a heading above them and room for a
 * button below. What a caller passes besides the data and the button's label goes unchanged to
 * each card, together with the card's index. Missing or empty data draws nothing at all, so the
 * heading and the button go as well.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import Section from '@/lumo/src/components/common/Section';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import {
  Button,
  type IBaseProductExt,
  type ISearchCardActions,
  type ISearchCardList,
  SearchProductCard,
} from '../SearchProductCard';

export interface ISearchProductCardsListProps extends ISearchCardList {
  data?: readonly IBaseProductExt[];
  /** Of a button below the list. */
  ctaLabel?: string;
  /**
   * The same object reaches the cards and the button below the list, so one set of handlers serves
   * both.
   */
  actions?: ISearchCardActions & { onCtaClick?: () => void };
}

export const LIST_HEADING = { title: 'SMALL', topMargin: 12, titleBottomMargin: 1 };

/** With the keyboard open, the first press counts too, and a drag puts the keyboard away. */
export const UNDER_KEYBOARD = { keyboardShouldPersistTaps: 'handled', keyboardDismissMode: 'on-drag' } as const;

/**
 * FlatList puts this between two rows, not before the first or after the last.
 */
function Divider() {
  return <View testID="divider" style={useThemedStyleSheet(generateStyles).divider} />;
}

export function SearchProductCardsList({ data, ctaLabel, ...forCards }: ISearchProductCardsListProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // Must stay below the hook: React needs the same hooks in each render, and the data may go from
  // empty to filled.
  if (!data?.length) return null;
  // The index in the key keeps two entries with the same `urlKey`, or with none, apart.
  return (
    <FlatList
      {...UNDER_KEYBOARD}
      data={data}
      keyExtractor={({ urlKey }, index) => `${urlKey}-${index}`}
      renderItem={({ item, index }) => <SearchProductCard {...item} {...forCards} index={index} />}
      initialNumToRender={6}
      ItemSeparatorComponent={Divider}
      ListHeaderComponent={<Section title="Search Results" config={LIST_HEADING} />}
      ListFooterComponent={
        <View style={styles.end}>
          {!!ctaLabel && <Button label={ctaLabel} onClick={() => forCards.actions?.onCtaClick?.()} />}
        </View>
      }
    />
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    divider: { height: STROKE[1], marginHorizontal: SIZE[2], backgroundColor: COLOR.DIVIDERS.LIGHT },
    end: { padding: SIZE[2] },
  });
