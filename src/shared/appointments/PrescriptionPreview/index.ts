export { PrescriptionPreview } from './PrescriptionPreview';
