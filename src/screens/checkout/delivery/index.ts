export { DeliveryStatusBanner, type IDeliveryStatusBannerProps } from './DeliveryStatusBanner';
export { ExpectedDeliverySection, type IExpectedDeliverySectionProps } from './ExpectedDeliverySection';
export { type IIssueBannerProps, IssueBanner } from './IssueBanner';
