export { CouponHeader as CouponCodeHeader } from './CouponHeader';
