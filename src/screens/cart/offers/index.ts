export { type IOffersProps, Offers } from './Offers';
