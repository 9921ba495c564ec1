export { compressPhoto } from './compressPhoto';
export { appendFile, fileSize } from './files';
