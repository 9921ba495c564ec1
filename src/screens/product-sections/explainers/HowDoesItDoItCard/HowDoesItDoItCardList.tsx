import { FlatList, View } from 'react-native';

import { SlideCell } from '@/lumo/src/components/common/PaginatedSlider/SlideCell';
import { useTheme } from '@/lumo/src/theme';

import { ROW_ENDS } from '../../cardLooks';
import { HowDoesItDoItCard, type IHowDoesItDoItCardProps } from './HowDoesItDoItCard';

export interface IHowDoesItDoItCardListProps {
  data?: readonly IHowDoesItDoItCardProps[];
}

const CARD_WIDTH = 330;

export function HowDoesItDoItCardList({ data = [] }: IHowDoesItDoItCardListProps) {
  const { window } = useTheme().DIMENSION;
  if (data.length === 0) return null;
  const width = data.length === 1 ? window.width * 0.95 : CARD_WIDTH;
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={ROW_ENDS}
      CellRendererComponent={SlideCell}
      data={data}
      renderItem={({ item }) => (
        <View style={{ width }}>
          <HowDoesItDoItCard {...item} />
        </View>
      )}
    />
  );
}
