export { CancelButton } from './CancelButton';
export { OrderConfirmedDetails } from './OrderConfirmedDetails';
export { OrderDetails } from './OrderDetails';
