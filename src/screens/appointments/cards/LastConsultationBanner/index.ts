export { LastConsultationBanner } from './LastConsultationBanner';
