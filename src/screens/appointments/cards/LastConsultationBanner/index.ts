export { type ILastConsultationBannerProps, LastConsultationBanner } from './LastConsultationBanner';
