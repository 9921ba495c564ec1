export { DoctorConsultation, type IDoctorConsultationProps } from './DoctorConsultation';
