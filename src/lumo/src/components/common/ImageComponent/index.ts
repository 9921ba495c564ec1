export { type IImageComponentProps, ImageComponent as default } from './ImageComponent';
