export { ApplyDiscount } from './ApplyDiscount';
export {
  type ICouponMethodTypeProps,
  type ICouponRowActions,
  isCouponInForce,
  useCouponRemoval,
  useCouponRow,
} from './couponRow';
