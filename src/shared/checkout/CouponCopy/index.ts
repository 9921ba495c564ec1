export { CouponCopy, type ICouponCopyProps } from './CouponCopy';
