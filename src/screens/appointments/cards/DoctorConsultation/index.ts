export { DoctorConsultation } from './DoctorConsultation';
