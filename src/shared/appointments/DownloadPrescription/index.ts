export { DownloadPrescription, type IDownloadPrescriptionProps } from './DownloadPrescription';
