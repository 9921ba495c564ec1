import { type ComponentType, createElement } from 'react';

import { type ITheme, useTheme } from '../../../theme';
import PaginatedSlider from '../PaginatedSlider';
import { type ISlideChange, useSlideInView } from './useSlideInView';

interface ISliderLayout {
  noOfSlidesInView?: number;
  /** Factor on the width that `noOfSlidesInView` gives. */
  widthMultipier?: number;
  /** Slides from edge to edge, without a glimpse of the next one. */
  isFullWidth?: boolean;
  /** These cards have a width of their own. */
  isFBTProductCard?: boolean;
}

export interface ISliderProps<Item extends object> extends ISliderLayout {
  data?: readonly Item[];
  /** Draws a slide from the fields of its entry. */
  Slide: ComponentType<Item>;
  sectionName?: string;
  actions?: { onSlideChange?: (change: ISlideChange) => void };
}

export function slideWidthOf({ DLS: { SIZE }, DIMENSION }: ITheme, length: number, layout: ISliderLayout): number {
  const { width } = DIMENSION.window;
  const inView = layout.noOfSlidesInView || 1;
  if (layout.isFBTProductCard) return SIZE[23];
  if (layout.isFullWidth) return width / inView;
  const glimpseOfNext = length > inView ? SIZE[3] : 0;
  return ((width - SIZE[2] * (inView + 1) - glimpseOfNext) / inView) * (layout.widthMultipier || 1);
}

/** Cards in a row that scrolls sideways. */
export function Slider<Item extends object>({ data, Slide, sectionName, actions, ...layout }: ISliderProps<Item>) {
  const theme = useTheme();
  const { SIZE } = theme.DLS;
  const length = data?.length ?? 0;
  const slideWidth = slideWidthOf(theme, length, layout);
  const spacing = layout.isFullWidth ? 0 : SIZE[2];
  const onScroll = useSlideInView({ slideWidth: slideWidth + spacing, length, onSlideChange: actions?.onSlideChange });
  return (
    <PaginatedSlider
      testID={sectionName}
      data={data}
      keyExtractor={keyOf}
      renderItem={({ item }) => createElement(Slide, item)}
      slideWidth={slideWidth}
      spacing={spacing}
      hasSpaceAround
      onScroll={onScroll}
      scrollEventThrottle={16}
    />
  );
}

const keyOf = ({ id }: { id?: string | number }, index: number) => String(id || `SLIDER_${index}`);

/** Page actions that a server-described slider wants. */
Slider.actions = ['onSlideChange'];
