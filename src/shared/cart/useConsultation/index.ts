export { useConsultation } from './useConsultation';
