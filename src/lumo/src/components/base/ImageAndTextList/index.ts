export { type IImageAndTextListProps, ImageAndTextList as default } from './ImageAndTextList';
