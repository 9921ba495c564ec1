import { createContainer } from '@/shared/product/createContainer';
import { CardRow, sliderOf } from '@/shared/product/useSlider';

import { timelineCard } from './shape';
import { WhatDoesProductDo } from './WhatDoesProductDo';

export const WhatDoesProductDoContainer = createContainer(
  { identifier: 'WHAT_DOES_PRODUCT_DO', data: sliderOf(timelineCard) },
  ({ data }) => <CardRow {...data} renderCard={(card) => <WhatDoesProductDo {...card} />} />,
);
