export { CartPricingSummaryItem } from './CartPricingSummaryItem';
