import type { FlatList as PlainList } from 'react-native';
import { FlatList } from 'react-native-gesture-handler';

import { CardRow, sliderOf } from '@/shared/product/useSlider';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { HowDoesItDoItCard, type IHowDoesItDoItCardProps } from './HowDoesItDoItCard';
import { howDoesItDoItCard } from './shape';

// It takes the same properties, but is no class.
const GestureList = FlatList as unknown as typeof PlainList<IHowDoesItDoItCardProps>;

const cards = sliderOf(howDoesItDoItCard);

export const HowDoesItDoItCardsContainer = behindShape(cards, Cards);

function Cards(row: WidgetProps<typeof cards>) {
  return <CardRow {...row} List={GestureList} renderCard={(card) => <HowDoesItDoItCard {...card} />} />;
}

Cards.nameInLog = 'HOW_DOES_IT_DO_IT_CARD';
