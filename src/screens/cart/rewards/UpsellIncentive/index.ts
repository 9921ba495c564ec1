export type { IMileStone } from '@/stores/cart';
export { type IProducts, type IUpsellIncentiveProps, UpsellIncentive } from './UpsellIncentive';
