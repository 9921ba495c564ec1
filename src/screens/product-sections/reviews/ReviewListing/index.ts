export { type IReviewListingProps, ReviewListing as default } from './ReviewListing';
export { ReviewListingCard } from './ReviewListingCard';
export { Reviews } from './Reviews';
