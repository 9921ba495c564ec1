export { fetchAppConfig, fetchAppLocalTextConfig } from './launchFetches';
