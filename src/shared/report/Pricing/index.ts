export { Pricing } from './Pricing';
export { type PricingRowData, pricingRowData } from './shape';
