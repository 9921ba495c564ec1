export { ERROR_FETCHING_DATA, LEFT, RIGHT } from './constants';
export { imageUploadData, type IWhatToUpload, type IWhatToUploadTab } from './imageUploadData';
export { imageUploadDataDefault } from './imageUploadDataDefault';
export { uploadParams, useUploadEventData } from './uploadParams';
export { type IUploadImages, useUploadImages } from './useUploadImages';
