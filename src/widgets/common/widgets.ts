import BlogCard from '@/lumo/src/components/common/BlogCard';
import Section from '@/lumo/src/components/common/Section';

import type { IWidgetTable } from '../widgetTable';
import CardSlider from './CardSlider';
import CarouselMapperWithBullets from './CarouselMapperWithBullets';
import CategoryPalletteWidget from './CategoryPalletteWidget';
import CoachCardCarousel from './CoachCardCarousel';
import GridMapper from './GridMapper';
import ImageCarouselMapper from './ImageCarouselMapper';
import { FeelingConfused, PersonalizedCardOne, PersonalizedCardTwo } from './PersonalizedCards';
import ProductGridWidget from './ProductGridWidget';
import ProgressTrackerCard from './ProgressTrackerCard';
import RecommendedProductsWidget from './RecommendedProductsWidget';
import SliderMapper from './SliderMapper';

/** Widgets that pages of several features show. */
export const widgets: IWidgetTable = {
  CARD_SLIDER: () => CardSlider,
  COACH_CARD_CAROUSEL: () => CoachCardCarousel,
  PROGRESS_TRACKER: () => ProgressTrackerCard,
  FEELING_CONFUSED: () => FeelingConfused,
  PERSONALIZED_CARD_ONE: () => PersonalizedCardOne,
  PERSONALIZED_CARD_TWO: () => PersonalizedCardTwo,
  BLOG_CARD: () => BlogCard,
  CAROUSEL: () => CarouselMapperWithBullets,
  CATEGORY_PALLETTE: () => CategoryPalletteWidget,
  GRID: () => GridMapper,
  CAROUSEL_IMAGES: () => ImageCarouselMapper,
  PRODUCT_GRID: () => ProductGridWidget,
  RECCO_CAROUSEL: () => RecommendedProductsWidget,
  SECTION: () => Section,
  SLIDER: () => SliderMapper,
};
