export { HappyCustomerReviews as default } from './HappyCustomerReviews';
