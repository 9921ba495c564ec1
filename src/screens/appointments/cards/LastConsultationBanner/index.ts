export {
  type ILastConsultationBannerProps,
  LastConsultationBanner,
  LastConsultationBanner as default,
} from './LastConsultationBanner';
