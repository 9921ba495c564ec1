export { requestCameraPermission } from './camera';
