export { BuyNowComponent, BuyNowComponent as default } from './BuyNowComponent';
export { BuyNowAppointmentCard } from './sheet/BuyNowAppointmentCard';
export { BuyNowFreeGift } from './sheet/BuyNowFreeGift';
export { BuyNowPayments } from './sheet/BuyNowPayments';
export { BuyNowPaymentSummary } from './sheet/BuyNowPaymentSummary';
