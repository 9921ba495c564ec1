import { createContainer } from '@/shared/product/createContainer';

import { isRated } from '../../isRated';
import { RatingsContainer } from './RatingsContainer';
import { ratingAggregation } from './shape';

export const RatingAggregationContainer = createContainer(
  { identifier: 'RATING_AGGREGATION', data: ratingAggregation, shows: ({ data }) => isRated(data.finalRating) },
  RatingsContainer,
);
