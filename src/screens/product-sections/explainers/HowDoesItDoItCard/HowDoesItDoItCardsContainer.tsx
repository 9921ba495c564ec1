import type { FlatList as PlainList } from 'react-native';
import { FlatList } from 'react-native-gesture-handler';

import { createContainer } from '@/shared/product/createContainer';
import { CardRow, sliderOf } from '@/shared/product/useSlider';

import { HowDoesItDoItCard, type IHowDoesItDoItCardProps } from './HowDoesItDoItCard';
import { howDoesItDoItCard } from './shape';

// It takes the same properties, but is no class.
const GestureList = FlatList as unknown as typeof PlainList<IHowDoesItDoItCardProps>;

export const HowDoesItDoItCardsContainer = createContainer(
  { identifier: 'HOW_DOES_IT_DO_IT_CARD', data: sliderOf(howDoesItDoItCard) },
  ({ data }) => <CardRow {...data} List={GestureList} renderCard={(card) => <HowDoesItDoItCard {...card} />} />,
);
