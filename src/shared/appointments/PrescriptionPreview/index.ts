export { type IPrescriptionPreviewProps, PrescriptionPreview } from './PrescriptionPreview';
