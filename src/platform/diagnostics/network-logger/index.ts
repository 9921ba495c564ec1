export { networkLogger, NetworkLogList } from './networkLogger';
