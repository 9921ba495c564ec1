import isEmpty from 'es-toolkit/compat/isEmpty';

import { text } from '@/core/shape';
import { useSlideInView } from '@/lumo/src/components/common/Slider';
import { useTheme } from '@/lumo/src/theme';
import type { IProductPageActions } from '@/shared/product/productPage';
import { useScreenContext } from '@/widgets/runtime';

/** A card's share of the window's width, by the number of cards in view. */
const SHARES: Readonly<Record<number, number>> = { 1: 0.8611, 2: 0.4444, 3: 0.3 };
const OTHER_SHARE = 0.8;

const NO_CARDS: readonly never[] = [];

const keyExtractor = (card: object, index: number): string => ('id' in card && text(card.id)) || `SLIDER_${index}`;

/** Sizes the cards of a row, and tells the page which one is the nearest. */
export function useSlider<Card extends object>(
  noOfSlidesInView = 1,
  widthMultipier = 1,
  sliderData: readonly Card[] = NO_CARDS,
) {
  const { width } = useTheme().DIMENSION.window;
  const { onSlideChange } = useScreenContext().actions as Partial<IProductPageActions>;
  const slideWidth = width * (SHARES[noOfSlidesInView] ?? OTHER_SHARE) * widthMultipier;
  const filteredData = sliderData.filter((card) => !isEmpty(card));
  const onScroll = useSlideInView({ slideWidth, length: filteredData.length, onSlideChange });
  return [
    { slideWidth, filteredData },
    { onScroll, keyExtractor },
  ] as const;
}
