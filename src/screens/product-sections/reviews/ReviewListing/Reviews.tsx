import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { StoryRow } from '../../StoryRow';
import { ReviewListingCard } from './ReviewListingCard';
import { reviewsWidget } from './shape';

function ReviewsView({ widgetData: { title, reviews } }: WidgetProps<typeof reviewsWidget>) {
  return (
    <StoryRow title={title} gap={2}>
      {reviews.map((review, position) => (
        <ReviewListingCard key={review.id || `ReviewCard-${position}`} review={review} />
      ))}
    </StoryRow>
  );
}

/** Reviews side by side, for a page that isn't a product's own. */
export const Reviews = behindShape(reviewsWidget, ReviewsView);
