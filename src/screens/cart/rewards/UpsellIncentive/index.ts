export { type IUpsellIncentiveProps, UpsellIncentive } from './UpsellIncentive';
