export { STORAGE_USER_KEY } from './customerHeaders';
export { hasOwnHostAnswered } from './fetchWithRetry';
export { answersAtBuiltInAddress, fetchAppConfig, fetchAppLocalTextConfig } from './launchFetches';
export { NETWORK_ERRORS } from './networkErrors';
export { postData } from './postData';
export { useReFetchAppConfig } from './useReFetchAppConfig';
