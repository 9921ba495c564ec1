export { requestCameraPermission } from './camera';
export { type IPhoto, pickPhoto } from './photos';
