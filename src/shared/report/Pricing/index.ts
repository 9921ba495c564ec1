export { Pricing } from './Pricing';
export { pricingRowData } from './shape';
