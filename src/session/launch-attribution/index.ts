export { extractUTMParams, extractUTMParamsFromObject, getQueryStringFromObject, readLinkParams } from './campaign';
export { getAppLaunchTrackingPayload } from './getAppLaunchTrackingPayload';
export { getUrlQueryParams } from './getUrlQueryParams';
export { noteNewReferrer, readOpeningParams, setOpeningUsed } from './opening';
