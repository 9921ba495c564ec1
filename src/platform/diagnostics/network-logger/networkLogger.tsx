import NetworkLogger, { startNetworkLogging } from 'react-native-network-logger';

import type { INetworkLogger } from './types';

export const networkLogger: INetworkLogger = { start: startNetworkLogging };

/** The recorded requests, each with its details. It fills its box. */
export const NetworkLogList = () => <NetworkLogger theme="dark" />;
