export { extractUTMParams, extractUTMParamsFromObject, getQueryStringFromObject, readLinkParams } from './campaign';
export { getAppLaunchTrackingPayload } from './getAppLaunchTrackingPayload';
export { getUrlQueryParams } from './getUrlQueryParams';
export { getLaunchLink, getReferringParams, noteNewReferrer, setOpeningUsed } from './opening';
