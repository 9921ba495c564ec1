export { DocConsultCard } from './DocConsultCard';
