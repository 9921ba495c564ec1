export { ImagePreviewBox as default } from './ImagePreviewBox';
