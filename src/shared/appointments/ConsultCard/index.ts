export { ConsultCard } from './ConsultCard';
