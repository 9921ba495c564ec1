import { createContainer } from '@/shared/product/createContainer';

import { ReviewListing } from './ReviewListing';
import { reviewListing } from './shape';

export const ReviewListingContainer = createContainer(
  {
    identifier: 'REVIEW_LISTING',
    data: reviewListing,
    context: ['category', 'loadMoreReviews', 'commonIconConfig', 'reviewGallery', 'index', 'sectionName'],
    actions: [
      'onReviewDownVoteClicked',
      'onReviewUpVoteClicked',
      'onComponentInView',
      'onViewAllClick',
      'onLoadMoreClick',
      'handleWriteReviewClick',
    ],
  },
  ({ data: { reviews, loadMoreButtonText, ...data }, dynamicState, actions }) => (
    <ReviewListing
      data={data}
      loadMoreButtonText={loadMoreButtonText}
      dynamicState={{ ...dynamicState, configurableReviews: reviews }}
      actions={actions}
    />
  ),
);
