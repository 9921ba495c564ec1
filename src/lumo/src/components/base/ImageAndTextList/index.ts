export { ImageAndTextList as default } from './ImageAndTextList';
