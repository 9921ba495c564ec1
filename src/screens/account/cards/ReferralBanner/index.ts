export { type IReferralBannerProps, ReferralBanner, ReferralBanner as default } from './ReferralBanner';
