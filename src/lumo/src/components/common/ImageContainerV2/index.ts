export { type IImageContainerV2Props, ImageContainerV2 as default } from './ImageContainerV2';
