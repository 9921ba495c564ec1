export { DocConsultCard, type IDocConsultCardProps, type ITalkToDoctorBtnActions } from './DocConsultCard';
