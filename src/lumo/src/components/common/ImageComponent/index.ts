export { ImageComponent as default } from './ImageComponent';
