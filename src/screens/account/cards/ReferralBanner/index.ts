export { type IReferralBannerProps, ReferralBanner } from './ReferralBanner';
