export { DoctorPrescriptionCard as default, type IDoctorPrescriptionCardProps } from './DoctorPrescriptionCard';
