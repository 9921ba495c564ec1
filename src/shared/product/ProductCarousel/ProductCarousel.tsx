import { sideMargin } from '@/lumo/src/components/common/ResponsiveContainer';
import ResponsiveSlider, { ResponsiveSliderContainer } from '@/lumo/src/components/common/ResponsiveSlider';
import { useTheme } from '@/lumo/src/theme';
import { safeKeyGenerator } from '@/shared/product/Recommendations';
import {
  type ICardLook,
  type IProduct,
  type IProductCardActions,
  ProductCardWithWrapper,
} from '@/widgets/common/ProductCard';

export interface IProductCarouselProps {
  products?: readonly IProduct[];
  actions?: IProductCardActions;
  isCartUpdating?: boolean;
  /** SKU of the product that the cart is changing. */
  updatingItemId?: string;
  /** The place that shows the cards. */
  from?: string;
  initialProductsToRender?: number;
  productCardConfig?: ICardLook | null;
}

const SLIDER = {
  visibleNoOfCards: { 320: 2.1, 360: 2.1, 492: 2.1, 576: 3.1, 768: 3.1, 1024: 4.1 },
  gap: { 320: 8, 360: 8, 492: 8, 576: 16, 768: 16, 1024: 16 },
};

/** Product cards in a row, as many in view as suit the window. */
export function ProductCarousel({
  products,
  from = '',
  initialProductsToRender = 10,
  productCardConfig,
  ...forCards
}: IProductCarouselProps) {
  const pageMargin = sideMargin(useTheme());
  if (!products?.length) return null;
  return (
    <ResponsiveSliderContainer>
      <ResponsiveSlider
        pageMargin={pageMargin}
        sliderConfig={SLIDER}
        data={products}
        keyExtractor={safeKeyGenerator}
        initialNumToRender={initialProductsToRender}
        renderItem={({ item, index }) => (
          <ProductCardWithWrapper
            {...item}
            {...forCards}
            source={from}
            from={from}
            index={index}
            config={productCardConfig}
          />
        )}
      />
    </ResponsiveSliderContainer>
  );
}
