import type { ComponentType } from 'react';
import { View } from 'react-native';

import { PagesWithBullets } from '@/lumo/src/components/common/PaginatedSlider/PagesWithBullets';
import { useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';

export interface ICommonCardCarousel<Card extends object> {
  /** An `id` makes a card's key. */
  data?: readonly (Card | null)[] | null;
  /** Draws a card from the fields of its record. */
  Component: ComponentType<Card & { index: number }>;
}

const keyOf = ({ id }: { id?: unknown }, index: number) => textOf(id) || String(index + 1);

/** Cards one at a time, each as wide as the window, with bullets that tell which one is in view. */
export function CommonCardCarousel<Card extends object>({ data, Component }: ICommonCardCarousel<Card>) {
  const { DLS, DIMENSION } = useTheme();
  const { width } = DIMENSION.window;
  const cards = recordsOf(data);
  if (cards.length === 0) return null;
  return (
    <View style={{ width }}>
      <PagesWithBullets
        data={cards}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => (
          <View style={{ flexGrow: 1, marginHorizontal: DLS.SIZE[2] }}>
            <Component {...item} index={index} />
          </View>
        )}
        slideWidth={width}
        activeBulletWidth={2}
        spaceAboveBullets={DLS.SIZE[0.5]}
      />
    </View>
  );
}
