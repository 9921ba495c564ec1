/*
 * Registers the row of top photos as a page section, handing on the context and action names that
 * the component itself declares.
 */
import { createContainer } from '@/shared/product/createContainer';

import { ReviewTopImages } from './ReviewTopImages';

export const ReviewTopImagesContainer = createContainer(
  { identifier: 'REVIEW_TOP_IMAGES', context: ReviewTopImages.context, actions: ReviewTopImages.actions },
  ({ dynamicState, actions }) => <ReviewTopImages dynamicState={dynamicState} actions={actions} />,
);
