// The checkout's screens: names only. The app reaches each of them lazily, by its feature's own table.
export { CartScreen as default } from './CartScreen/CartScreen';
export { CheckoutAddressNew } from '@/screens/addresses/CheckoutAddressNew';
export { Payment as CheckoutPayment } from '@/screens/payments/CheckoutPayment/Payment';
