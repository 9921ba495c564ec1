import { isEmptyObject } from 'es-toolkit';
import { type ComponentType, memo } from 'react';

import Carousel, { CardCarousel } from '@/lumo/src/components/common/CardCarousel';
import { recordsOf } from '@/lumo/src/utils/serverData';

import { type IDeclared, useDeclared } from '../../runtime/useDeclared';
import type { IWidgetView, PageContext } from '../../types';
import { getMappedWidget } from '../../widgetTable';

type Slide = Readonly<Record<string, unknown>>;

export interface ICarouselMapperProps {
  /** Widget type of the cards that the entries of `data` are shown as. */
  Slide?: string;
  data?: readonly (Slide | null)[] | null;
  isFullWidth?: boolean;
  /** Where on the page the carousel stands. */
  dynamicState?: PageContext;
}

/** A list of a page as cards that show one at a time. */
export function CarouselMapperWithBullets({
  Slide: type,
  data,
  isFullWidth,
  dynamicState: place,
}: ICarouselMapperProps) {
  const view = getMappedWidget({ type });
  const declared = useDeclared(view, place);
  return view && <Slides data={data} isFullWidth={isFullWidth} view={view} {...declared} />;
}

CarouselMapperWithBullets.actions = CardCarousel.actions;

type ISlidesProps = Pick<ICarouselMapperProps, 'data' | 'isFullWidth'> & IDeclared & { view: IWidgetView };

/** Draws again only when the list, or something that its cards declare, has changed. */
const Slides = memo(function Slides({ data, view, ...carousel }: ISlidesProps) {
  // What a page sends is each view's own to check.
  const Card = view as ComponentType<Slide>;
  return <Carousel {...carousel} slideData={recordsOf(data).filter((slide) => !isEmptyObject(slide))} Slide={Card} />;
});
