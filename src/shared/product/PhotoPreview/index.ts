export { type IImageThumbnailProps, ImageThumbnail } from './ImageThumbnail';
export { type IPhotoPreviewProps, type IPreviewIcons, PhotoPreview } from './PhotoPreview';
