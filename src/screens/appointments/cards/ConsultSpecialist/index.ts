export { ConsultSpecialist, type IConsultSpecialistProps } from './ConsultSpecialist';
