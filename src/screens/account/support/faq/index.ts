export { FAQ as default } from './FAQ';
export { FAQListing, type IFAQListingProps } from './FAQListing';
