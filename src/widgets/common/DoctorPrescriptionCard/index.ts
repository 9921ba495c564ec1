export { DoctorPrescriptionCard as default } from './DoctorPrescriptionCard';
