export { CancelButton, type ICancelButtonProps } from './CancelButton';
export { type IOrderConfirmedDetailsProps, OrderConfirmedDetails } from './OrderConfirmedDetails';
export { type IOrderDetailsProps, OrderDetails } from './OrderDetails';
export { OrderDetailsCard } from './OrderDetailsCard';
