export { toggleNetworkLogger, useNetworkLoggerStore } from './useNetworkLoggerStore';
