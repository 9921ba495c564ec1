/*
 * Holds its own copy of the offers, so that a press can move the highlight without the parent
 * changing its data. The state pairs that copy with the list it was made from, and a different
 * list replaces both. A press in a RenderItem comes back here, goes to the parent's handler first
 * and then updates the copy.
 */
import { useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { IThemePallets } from '../palette';
import { type IOffer, RenderItem } from './RenderItem';

export interface IOfferItemsListProps {
  /** A new list brings its own highlight, so it must stay the same list between renders. */
  data?: readonly IOffer[];
  themePallets?: IThemePallets;
  actions?: { onItemClicked?: (offer: IOffer) => void };
  config?: { container?: StyleProp<ViewStyle>; renderItem?: ViewStyle };
}

/** A row of offers that highlights the one last pressed. */
export function OfferItemsList({ data, themePallets, actions, config }: IOfferItemsListProps) {
  const [{ given, offers }, setHeld] = useState({ given: data, offers: data ?? [] });
  // Setting state while rendering makes React render again at once, and the stored list then
  // equals data, so this does not loop. If data becomes undefined, the last offers stay.
  if (data && data !== given) setHeld({ given: data, offers: data });

  function onRenderItemClicked(pressed: IOffer): void {
    actions?.onItemClicked?.(pressed);
    // Ids are compared strictly, so 7 and "7" differ. The same given must be stored again, or the
    // next render would take data for a new list and drop the highlight.
    setHeld({ given, offers: offers.map((offer) => ({ ...offer, active: offer.id === (pressed.id ?? 0) })) });
  }

  if (offers.length === 0) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={[styles.row, config?.container]}
    >
      {offers.map((item, index) => (
        <RenderItem
          key={index}
          item={item}
          index={index}
          length={offers.length}
          themePallets={themePallets}
          actions={{ onRenderItemClicked }}
          config={{ container: config?.renderItem }}
        />
      ))}
    </ScrollView>
  );
}

/**
 * A ScrollView grows to fill its parent by default; 0 keeps the row as high as its offers.
 */
const styles = StyleSheet.create({ row: { flexGrow: 0 } });
