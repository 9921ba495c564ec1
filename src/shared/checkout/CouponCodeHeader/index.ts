export { CouponHeader as CouponCodeHeader, type ICouponHeaderProps } from './CouponHeader';
