import { isEmptyObject } from 'es-toolkit';
import type { ComponentType } from 'react';

import ResponsiveSlider from '@/lumo/src/components/common/ResponsiveSlider';
import Slider, { type ISliderProps } from '@/lumo/src/components/common/Slider';
import TestimonialsCard, { type ITestimonialsCardProps } from '@/lumo/src/components/common/TestimonialsCard';
import { useTheme } from '@/lumo/src/theme';
import { numberOf, recordsOf, textOf } from '@/lumo/src/utils/serverData';

import type { PageActions, PageContext } from '../../types';
import { getMappedWidget } from '../../widgetTable';

type Slide = Readonly<Record<string, unknown>>;

export interface ISliderMapperProps {
  /** Widget type of the cards that the entries of `data` are shown as. */
  Slide?: string;
  data?: readonly (Slide | null)[] | null;
  isFullWidth?: boolean;
  noOfSlidesInView?: number;
  /** Factor on the width that `noOfSlidesInView` gives. */
  widthMultipier?: number;
  widgetId?: string;
  actions?: PageActions & ISliderProps<Slide>['actions'];
  dynamicState?: PageContext;
}

const PHONE_WIDTH = 360;

const TESTIMONIALS = {
  visibleNoOfCards: { 320: 1.1, 360: 1.1, 492: 1.1, 576: 2.1, 768: 2.1, 1024: 3.1 },
  gap: { 320: 8, 360: 8, 492: 8, 576: 16, 768: 16, 1024: 16 },
};

const Testimonials = ({ data }: { data: readonly ITestimonialsCardProps[] }) => (
  <ResponsiveSlider.ResponsiveSliderContainer>
    <ResponsiveSlider
      sliderConfig={TESTIMONIALS}
      data={data}
      keyExtractor={({ image }, index) => textOf(image) || String(index)}
      renderItem={({ item }) => <TestimonialsCard {...item} />}
    />
  </ResponsiveSlider.ResponsiveSliderContainer>
);

/** A list of a page as cards in a row. */
export function SliderMapper({
  Slide: type,
  data,
  widgetId = '',
  actions,
  dynamicState,
  ...layout
}: ISliderMapperProps) {
  const { width } = useTheme().DIMENSION.window;
  const slides = recordsOf(data).filter((slide) => !isEmptyObject(slide));
  if (!slides.length) return null;
  if (type === 'TESTIMONIAL') return <Testimonials data={slides} />;

  // Pages count the cards that a phone shows.
  const phonesSideBySide = Math.max(1, Math.floor(width / PHONE_WIDTH));
  // What a page sends is each view's own to check.
  const view = getMappedWidget({ type }) as ComponentType<Slide> | null;
  if (!view) return null;
  return (
    <Slider
      data={slides.map((slide) => ({ ...slide, actions, dynamicState }))}
      Slide={view}
      noOfSlidesInView={(numberOf(layout.noOfSlidesInView) || 1) * (layout.isFullWidth ? 1 : phonesSideBySide)}
      widthMultipier={numberOf(layout.widthMultipier)}
      isFullWidth={layout.isFullWidth}
      isFBTProductCard={type === 'FBT_PRODUCTCARD'}
      sectionName={textOf(widgetId)}
      actions={{ onSlideChange: actions?.onSlideChange }}
    />
  );
}

// What the cards of all sliders take of the page.
SliderMapper.actions = [
  'onProductSwitchClicked',
  'onComponentInView',
  'onReadMore',
  'onGrowthCardLoad',
  'onGrowthActionClicked',
  'onSlideChange',
  'speakToExpertCta',
  'onAddToCart',
  'onProductCardClick',
  'onProgressTrackerCardClick',
];
SliderMapper.context = ['product', 'index', 'sectionName', 'productCardConfig'];
