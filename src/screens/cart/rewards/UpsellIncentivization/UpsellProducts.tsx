/*
 * Lists the products as cards in a horizontal row and keeps the view on a card when the list gets
 * shorter. Each scroll event records the offset in a ref, and an effect compares it with the start
 * of the last card whenever that position changes.
 */
import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { CartProduct } from '@/stores/cart';

import { cardWidth, type IUpsellCardState, type IUpsellProductActions, UpsellProductCard } from './UpsellProductCard';

interface IUpsellProductsProps {
  state: IUpsellCardState & { milestoneProducts?: readonly CartProduct[] };
  actions?: IUpsellProductActions;
}

/**
 * Used both in the row's style and in the scroll arithmetic, which must agree or the computed
 * position drifts with each card.
 */
const GAP = 6;

/** Products that would bring the cart up to its next reward. */
export function UpsellProducts({ state: { milestoneProducts = [], ...forCards }, actions }: IUpsellProductsProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const list = useRef<FlatList<CartProduct>>(null);
  // A ref rather than state, so scrolling does not redraw the list.
  const scrolledTo = useRef(0);
  // On a window 360 wide a card takes 240 + 6, so the last of three starts at 492 and the last of
  // two at 246. An empty list gives a negative number.
  const lastCardAt = (milestoneProducts.length - 1) * (cardWidth(useTheme()) + GAP);

  // A product that is added leaves the list, which may then end before the place that is in view.
  useEffect(() => {
    // Nothing to do for an empty list, or while the view is at or before the last card. At 492
    // with two cards left, the list goes back to 246.
    if (lastCardAt < 0 || scrolledTo.current <= lastCardAt) return;
    list.current?.scrollToOffset({ offset: lastCardAt, animated: true });
  }, [lastCardAt]);

  // The index in the key keeps cards distinct when a `sku` repeats. It also means that cards after
  // a removed one get new keys and mount afresh.
  return (
    <FlatList
      ref={list}
      horizontal
      testID="milestoneProducts"
      data={milestoneProducts}
      keyExtractor={({ sku }, index) => `${sku}-${index}`}
      initialNumToRender={3}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.cards}
      onScroll={({ nativeEvent }) => {
        scrolledTo.current = nativeEvent.contentOffset.x;
      }}
      renderItem={({ item }) => <UpsellProductCard state={{ ...forCards, product: item }} actions={actions} />}
    />
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({ cards: { gap: GAP, paddingHorizontal: SIZE[1.5], paddingBottom: SIZE[1.5] } });
