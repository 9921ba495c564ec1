export { CouponCard, type ICouponCardProps } from './CouponCard';
