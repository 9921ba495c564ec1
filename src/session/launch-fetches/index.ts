export { STORAGE_USER_KEY } from './customerHeaders';
export { fetchWithRetry } from './fetchWithRetry';
export { fetchAppConfig, fetchAppLocalTextConfig } from './launchFetches';
export { NETWORK_ERRORS } from './networkErrors';
export { postData } from './postData';
export { reportAppEvents, reportNetworkErrorEvent } from './reportAppEvents';
export { useReFetchAppConfig } from './useReFetchAppConfig';
