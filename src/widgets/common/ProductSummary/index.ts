export { ProductSummary as default } from './ProductSummary';
export { ProductSummaryWrapper } from './ProductSummaryWrapper';
