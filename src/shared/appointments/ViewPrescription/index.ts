export { ViewPrescription } from './ViewPrescription';
