export { DownloadPrescription } from './DownloadPrescription';
