export { type ICouponFailedModalProps, CouponFailedModal } from './CouponFailedModal';
