export { Reviews } from './Reviews';
export { type IReviewListingProps, ReviewListing as default } from './ReviewListing';
export { ReviewListingCard } from './ReviewListingCard';
