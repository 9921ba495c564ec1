/** The two places for a photo. */
export const LEFT = 'left';
export const RIGHT = 'right';

export const BASE64 = 'base64';
/** The back end expects this one, whatever the photo's format. */
export const BASE64_PREFIX = `data:image/png;${BASE64},`;

export const TOAST_TYPE = 'bad';
export const ERROR_UPLOADING_IMAGES = 'There was some error while uploading images. Please try again after sometime!';
export const PHOTOS_SENT = 'Your photos have been sent.';
export const ERROR_FETCHING_DATA = 'There was some error while fetching data, Please try again after some time!';
export const SCHEDULE_TOKEN_DOESNT_EXIST = "Could not upload images, schedule token doesn't exist!";
