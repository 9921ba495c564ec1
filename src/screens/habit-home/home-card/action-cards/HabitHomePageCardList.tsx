/*
 * Puts the action cards in a row that scrolls sideways, and draws nothing without cards.
 */
import { ScrollView, View } from 'react-native';

import { useTheme } from '@/lumo/src/theme';
import { distinctKeys } from '@/utils/distinctKeys';

import { HabitHomePageCard, type IHabitHomePageCardProps } from './HabitHomePageCard';
import type { IActionCards } from './shape';

export type IHabitHomePageCardListProps = Pick<IActionCards, 'cardListData'> &
  Omit<IHabitHomePageCardProps, 'cardData'>;

export function HabitHomePageCardList({ cardListData = [], ...setting }: IHabitHomePageCardListProps) {
  const { SIZE } = useTheme().DLS;
  if (cardListData.length === 0) return null;
  const keys = distinctKeys(cardListData);
  // A lone card gets `SIZE[39]`, two or more get `SIZE[34]` each. The width sits on a wrapper
  // because `HabitHomePageCard` sets none of its own.
  const width = cardListData.length === 1 ? SIZE[39] : SIZE[34];
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: SIZE[1], paddingHorizontal: SIZE[2] }}
    >
      {cardListData.map((card, place) => (
        <View key={keys[place]} style={{ width }}>
          <HabitHomePageCard {...setting} cardData={card} />
        </View>
      ))}
    </ScrollView>
  );
}
