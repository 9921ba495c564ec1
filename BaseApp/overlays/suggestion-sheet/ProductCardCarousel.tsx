/*
 * Lays suggested products out in a horizontal slider, one card each, and hands the same actions to
 * every card. With no products, or an empty list, it renders nothing, so no empty slider takes up
 * room in the sheet.
 */
import ResponsiveSlider, { ResponsiveSliderContainer } from '@/lumo/src/components/common/ResponsiveSlider';
import { useTheme } from '@/lumo/src/theme';
import { safeKeyGenerator } from '@/shared/product/Recommendations';
import type { AtcSuggestionProduct } from '@/stores/suggestions';

import { type ISuggestionActions, ProductCard } from './ProductCard';

interface IProductCardCarouselProps {
  actions: ISuggestionActions;
  products?: readonly AtcSuggestionProduct[];
  initialProductsToRender?: number;
}

const CARD_WIDTH = 150;
/**
 * Both tables are keyed by the same steps and belong together: at 576, for example, 3.1 cards go
 * with a gap of 16. A step added to one needs its partner in the other.
 */
const CARDS = {
  visibleNoOfCards: { 320: 2.1, 360: 2.1, 492: 2.1, 576: 3.1, 768: 3.1, 1024: 4.1 },
  gap: { 320: 8, 360: 8, 492: 8, 576: 16, 768: 16, 1024: 16 },
};

export function ProductCardCarousel({ actions, products, initialProductsToRender = 10 }: IProductCardCarouselProps) {
  const { SIZE } = useTheme().DLS;
  if (!products?.length) return null;
  return (
    <ResponsiveSliderContainer margin={0}>
      <ResponsiveSlider
        sliderConfig={CARDS}
        fixedWidth={CARD_WIDTH}
        data={products}
        keyExtractor={safeKeyGenerator}
        initialNumToRender={initialProductsToRender}
        contentContainerStyle={{ paddingHorizontal: SIZE[1] }}
        renderItem={({ item }) => <ProductCard product={item} actions={actions} />}
      />
    </ResponsiveSliderContainer>
  );
}
