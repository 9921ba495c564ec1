export { type IOfferBannerProps, OfferBanner } from './OfferBanner';
