import { View } from 'react-native';

import { type IProductCardProps, ProductCard } from './ProductCard';

export interface IProductCardWithWrapperProps extends IProductCardProps {
  /** The card's place in its list. */
  index?: number;
}

/** A card that fills the cell of its list, so that neighbours are equally high. */
export const ProductCardWithWrapper = ({ index = 0, ...card }: IProductCardWithWrapperProps) => (
  <View key={`${card.sku}${index}`} style={{ flex: 1 }}>
    <ProductCard {...card} />
  </View>
);
