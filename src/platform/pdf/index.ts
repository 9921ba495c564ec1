export { downloadPdf, downloadPicture, requestStoragePermission } from './download';
export { PdfView } from './PdfView';
export type { DownloadOutcome, IDownloadedFile, IPdfViewProps } from './types';
