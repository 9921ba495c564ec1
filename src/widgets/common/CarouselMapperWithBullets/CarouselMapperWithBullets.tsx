import { isEmptyObject } from 'es-toolkit';
import type { ComponentType } from 'react';

import Carousel from '@/lumo/src/components/common/CardCarousel';
import { recordsOf } from '@/lumo/src/utils/serverData';

import type { PageActions } from '../../types';
import { getMappedWidget } from '../../widgetTable';

type Slide = Readonly<Record<string, unknown>>;

export interface ICarouselMapperProps {
  /** Widget type of the cards that the entries of `data` are shown as. */
  Slide?: string;
  data?: readonly (Slide | null)[] | null;
  isFullWidth?: boolean;
  actions?: PageActions;
}

/** A list of a page as cards that show one at a time. */
export function CarouselMapperWithBullets({ Slide: type, data, isFullWidth, actions }: ICarouselMapperProps) {
  // What a page sends is each view's own to check.
  const view = getMappedWidget({ type }) as ComponentType<Slide> | null;
  return (
    view && (
      <Carousel
        slideData={recordsOf(data).filter((slide) => !isEmptyObject(slide))}
        Slide={view}
        isFullWidth={isFullWidth}
        actions={actions}
      />
    )
  );
}

/** What the cards take of the page. */
CarouselMapperWithBullets.actions = ['onCarouselCardClick'];
