export {
  BASE64,
  BASE64_PREFIX,
  ERROR_FETCHING_DATA,
  ERROR_UPLOADING_IMAGES,
  LEFT,
  RIGHT,
  SCHEDULE_TOKEN_DOESNT_EXIST,
  TOAST_TYPE,
} from './constants';
export { type IImageUploadData, imageUploadData, type IWhatToUpload, type IWhatToUploadTab } from './imageUploadData';
export { imageUploadDataDefault } from './imageUploadDataDefault';
export { type IUploadParams, uploadParams, useUploadEventData } from './uploadParams';
export { useImagesUpload, useUploadedImagesStore } from './useImagesUpload';
export { type IUploadImages, useUploadImages } from './useUploadImages';
