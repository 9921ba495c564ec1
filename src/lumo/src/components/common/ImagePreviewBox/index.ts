export { type IImagePreviewBoxProps, ImagePreviewBox as default } from './ImagePreviewBox';
