export { networkLogger, NetworkLogList } from './networkLogger';
export type { INetworkLogger } from './types';
