export { ConsultationCard } from './ConsultationCard';
