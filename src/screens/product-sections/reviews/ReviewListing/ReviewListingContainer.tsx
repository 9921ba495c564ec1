/*
 * Connects the listing to a product page: the section's data goes through the reviewListing shape,
 * and the view then sorts the resulting fields into the props that ReviewListing takes.
 */
import type { IProductPageActions, IProductPageContext } from '@/shared/product/productPage';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { ReviewListing } from './ReviewListing';
import { reviewListing } from './shape';

export const ReviewListingContainer = behindShape(reviewListing, Listing);

type Props = WidgetProps<typeof reviewListing, IProductPageActions, IProductPageContext & { sectionName: string }>;

/**
 * The section's own reviews come after the spread of dynamicState, so they replace any
 * configurableReviews already in it.
 */
function Listing({ reviews, loadMoreButtonText, dynamicState, actions, ...data }: Props) {
  return (
    <ReviewListing
      data={data}
      loadMoreButtonText={loadMoreButtonText}
      dynamicState={{ ...dynamicState, configurableReviews: reviews }}
      actions={actions}
    />
  );
}

Listing.context = ['category', 'loadMoreReviews', 'commonIconConfig', 'reviewGallery', 'sectionName'];
Listing.actions = [
  'onReviewDownVoteClicked',
  'onReviewUpVoteClicked',
  'onComponentInView',
  'onViewAllClick',
  'onLoadMoreClick',
  'handleWriteReviewClick',
];
