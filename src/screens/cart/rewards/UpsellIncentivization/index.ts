export { type IUpsellIncentivizationProps, UpsellIncentivization } from './UpsellIncentivization';
