export { DeliveryStatusBanner } from './DeliveryStatusBanner';
export { ExpectedDeliverySection } from './ExpectedDeliverySection';
