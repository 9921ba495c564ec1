/*
 * Turns the card shape into a slider shape and renders each card of the row with the timeline
 * view.
 */
import { CardRow, sliderOf } from '@/shared/product/useSlider';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { timelineCard } from './shape';
import { WhatDoesProductDo } from './WhatDoesProductDo';

const timeline = sliderOf(timelineCard);

/**
 * Timeline can be used above its body because function declarations are hoisted.
 */
export const WhatDoesProductDoContainer = behindShape(timeline, Timeline);

function Timeline(row: WidgetProps<typeof timeline>) {
  return <CardRow {...row} renderCard={(card) => <WhatDoesProductDo {...card} />} />;
}

Timeline.nameInLog = 'WHAT_DOES_PRODUCT_DO';
