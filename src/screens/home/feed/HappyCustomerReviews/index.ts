export { HappyCustomerReviews } from './HappyCustomerReviews';
