import { isEmptyObject } from 'es-toolkit';
import { type ComponentType, memo } from 'react';

import { BlogCard } from '@/lumo/src/components/common/BlogCard/BlogCard';
import ResponsiveSlider from '@/lumo/src/components/common/ResponsiveSlider';
import Slider from '@/lumo/src/components/common/Slider';
import TestimonialsCard, { type ITestimonialsCardProps } from '@/lumo/src/components/common/TestimonialsCard';
import { numberOf, recordsOf, textOf } from '@/lumo/src/utils/serverData';

import { type IDeclared, useDeclared } from '../../runtime/useDeclared';
import type { IWidgetView, PageActions, PageContext } from '../../types';
import { getMappedWidget } from '../../widgetTable';
import { ProgressTrackerCard } from '../ProgressTrackerCard/ProgressTrackerCard';

type Slide = Readonly<Record<string, unknown>>;

export interface ISliderMapperProps {
  /** Widget type of the cards that the entries of `data` are shown as: any of the features' `widgets`. */
  Slide?: string;
  data?: readonly (Slide | null)[] | null;
  /** The same, on a page that keeps its widgets' data apart. */
  sliderData?: ISliderMapperProps['data'];
  isFullWidth?: boolean;
  noOfSlidesInView?: number;
  /** Factor on the width that `noOfSlidesInView` gives. */
  widthMultipier?: number;
  widgetId?: string;
  /** Where on the page the slider stands. */
  dynamicState?: PageContext;
}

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
export function SliderMapper(props: ISliderMapperProps) {
  const view = getMappedWidget({ type: props.Slide });
  const declared = useDeclared(view, props.dynamicState);
  const { actions: sliderActions } = useDeclared(Slider);
  return (
    <Slides {...props} {...declared} data={props.sliderData ?? props.data} view={view} sliderActions={sliderActions} />
  );
}

SliderMapper.nameInLog = 'SLIDER_MAPPER';
// What today's cards take. A new card needs no line here: it is handed what its own lists name.
SliderMapper.actions = [
  'onProductSwitchClicked',
  'onComponentInView',
  ...BlogCard.actions,
  'onGrowthCardLoad',
  'onGrowthActionClicked',
  ...Slider.actions,
  'speakToExpertCta',
  'onAddToCart',
  'onProductCardClick',
  ...ProgressTrackerCard.actions,
];
SliderMapper.context = ['product', 'index', 'sectionName', 'productCardConfig'];

interface ISlidesProps extends Omit<ISliderMapperProps, 'dynamicState' | 'sliderData'>, IDeclared {
  view: IWidgetView | null;
  sliderActions: PageActions;
}

/** Draws again only when the list, or something that its cards declare, has changed. */
const Slides = memo(function Slides(props: ISlidesProps) {
  const { Slide: type, data, widgetId, view, actions, dynamicState, sliderActions, ...layout } = props;
  const slides = recordsOf(data).filter((slide) => !isEmptyObject(slide));
  if (!slides.length) return null;
  if (type === 'TESTIMONIAL') return <Testimonials data={slides} />;
  if (!view) return null;
  return (
    <Slider
      data={slides.map((slide) => ({ ...slide, actions, dynamicState }))}
      // What a page sends is each view's own to check.
      Slide={view as ComponentType<Slide>}
      noOfSlidesInView={numberOf(layout.noOfSlidesInView) || 1}
      widthMultipier={numberOf(layout.widthMultipier)}
      isFullWidth={layout.isFullWidth}
      isFBTProductCard={type === 'FBT_PRODUCTCARD'}
      sectionName={textOf(widgetId)}
      actions={sliderActions}
    />
  );
});
