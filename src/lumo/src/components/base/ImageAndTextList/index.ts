export { type IImageAndTextListProps, ImageAndTextList as default } from './ImageAndTextList';
export { type IImageAndTextListItemProps, ImageAndTextListItem } from './ImageAndTextListItem';
