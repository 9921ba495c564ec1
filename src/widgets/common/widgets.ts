/*
 * Builds two tables from widget types to functions that return a component. `widgets` is the broad
 * one, and CommonWidgetMap offers other components for three of the same types, so the table that
 * is asked decides whether a page gets a bare card or its wrapper. HYBRID_LAYOUT is loaded by a
 * dynamic import in both.
 */
import { BlogCard } from '@/lumo/src/components/common/BlogCard/BlogCard';

import { lazyWidget } from '../lazyWidget';
import type { IWidgetTable } from '../widgetTable';
import { CardSlider } from './CardSlider/CardSlider';
import { CarouselMapperWithBullets } from './CarouselMapperWithBullets/CarouselMapperWithBullets';
import { CategoryPalletteWidget } from './CategoryPalletteWidget/CategoryPalletteWidget';
import { CoachCardCarousel } from './CoachCardCarousel/CoachCardCarousel';
import { GridMapper } from './GridMapper/GridMapper';
import { ImageCarouselMapper } from './ImageCarouselMapper/ImageCarouselMapper';
import {
  FeelingConfused,
  PersonalizedCardOne,
  PersonalizedCardOneWrapper,
  PersonalizedCardTwo,
  PersonalizedCardTwoWrapper,
} from './PersonalizedCards';
import { ProductGridWidget } from './ProductGridWidget/ProductGridWidget';
import { ProgressTrackerCard } from './ProgressTrackerCard/ProgressTrackerCard';
import { RecommendedProductsWidget } from './RecommendedProductsWidget/RecommendedProductsWidget';
import { SectionContainer } from './SectionContainer/SectionContainer';
import { SliderMapper } from './SliderMapper/SliderMapper';

/** Widgets that pages of several features show. */
export const widgets: IWidgetTable = {
  CARD_SLIDER: () => CardSlider,
  COACH_CARD_CAROUSEL: () => CoachCardCarousel,
  PROGRESS_TRACKER: () => ProgressTrackerCard,
  FEELING_CONFUSED: () => FeelingConfused,
  // Takes its data without the wrapper that CommonWidgetMap puts under this type.
  PERSONALIZED_CARD_ONE: () => PersonalizedCardOne,
  PERSONALIZED_CARD_TWO: () => PersonalizedCardTwo,
  BLOG_CARD: () => BlogCard,
  CAROUSEL: () => CarouselMapperWithBullets,
  CATEGORY_PALLETTE: () => CategoryPalletteWidget,
  GRID: () => GridMapper,
  CAROUSEL_IMAGES: () => ImageCarouselMapper,
  HYBRID_LAYOUT: lazyWidget(() => import('./HybridLayout').then(({ HybridLayout }) => HybridLayout)),
  PRODUCT_GRID: () => ProductGridWidget,
  RECCO_CAROUSEL: () => RecommendedProductsWidget,
  SECTION: () => SectionContainer,
  // The function reads SliderMapper when it is called, not when the table is built. That matters
  // because SliderMapper itself looks up its cards by type.
  SLIDER: () => SliderMapper,
};

/**
 * All three types are in `widgets` as well, so if both tables are spread into one, the later one
 * wins.
 */
export const CommonWidgetMap: IWidgetTable = {
  HYBRID_LAYOUT: lazyWidget(() => import('./HybridLayout').then(({ HybridLayoutWrapper }) => HybridLayoutWrapper)),
  PERSONALIZED_CARD_ONE: () => PersonalizedCardOneWrapper,
  PERSONALIZED_CARD_TWO: () => PersonalizedCardTwoWrapper,
};
