export { OfferBanner } from './OfferBanner';
