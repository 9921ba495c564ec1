export { downloadPdf, downloadPicture, requestStoragePermission } from './download';
export { PdfView } from './PdfView';
export type { IDownloadedFile } from './types';
