export { type IPrices, type IPricingSummaryV2Props, PricingSummaryV2 as default } from './PricingSummaryV2';
