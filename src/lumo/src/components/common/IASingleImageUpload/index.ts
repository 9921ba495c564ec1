export { getImage, type PickedImage } from './getImage';
export { type IASingleImageUploadProps, IASingleImageUpload as default } from './IASingleImageUpload';
