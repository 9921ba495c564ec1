export { ImageThumbnail } from './ImageThumbnail';
export { type IPreviewIcons, PhotoPreview } from './PhotoPreview';
