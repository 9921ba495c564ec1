export { CouponFailedModal } from './CouponFailedModal';
