export { NetworkInfo } from './NetworkInfo';
export { startNetworkLogging } from './startNetworkLogging';
