export { ConsultSpecialist } from './ConsultSpecialist';
