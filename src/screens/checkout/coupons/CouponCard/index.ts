export type { ICoupon } from '../couponList';
export { CouponCard, type ICouponCardProps } from './CouponCard';
