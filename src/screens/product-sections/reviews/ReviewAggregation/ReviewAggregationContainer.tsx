import { createContainer } from '@/shared/product/createContainer';

import { ReviewAggregation } from './ReviewAggregation';
import { reviewAggregation } from './shape';

export const ReviewAggregationContainer = createContainer(
  { identifier: 'REVIEW_AGGREGATION', data: reviewAggregation, actions: ['onWriteAReview'] },
  ({ data, actions }) => <ReviewAggregation {...data} actions={actions} />,
);
