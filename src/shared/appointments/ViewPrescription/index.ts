export { type IViewPrescriptionProps, ViewPrescription } from './ViewPrescription';
