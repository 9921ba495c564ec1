export { STORAGE_USER_KEY } from './customerHeaders';
export { fetchAppConfig, fetchAppLocalTextConfig } from './launchFetches';
export { NETWORK_ERRORS } from './networkErrors';
export { postData } from './postData';
export { useReFetchAppConfig } from './useReFetchAppConfig';
