export { type IPrescriptionRequiredProps, PrescriptionRequired } from './PrescriptionRequired';
