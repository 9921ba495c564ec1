export { useDownloadPrescriptionHook } from './useDownloadPrescriptionHook';
