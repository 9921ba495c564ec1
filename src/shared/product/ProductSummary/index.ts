export { ProductSummary } from './ProductSummary';
export { ProductSummaryWrapper } from './ProductSummaryWrapper';
