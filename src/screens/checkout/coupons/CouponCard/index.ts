export { CouponCard, type ICouponCardProps } from './CouponCard';
export type { ICoupon } from '../couponList';
