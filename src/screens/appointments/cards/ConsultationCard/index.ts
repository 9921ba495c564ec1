export { ConsultationCard, type IConsultationCardProps } from './ConsultationCard';
