/*
 * Gives the browser the logger's two exports, with a start that records nothing and a list that
 * shows only a hint.
 */
import { Text, View } from 'react-native';

import type { INetworkLogger } from './types';

/** A browser records the requests by itself. */
export const networkLogger: INetworkLogger = { start: () => undefined };

export const NetworkLogList = () => (
  <View style={{ flex: 1, padding: 24, backgroundColor: '#121212' }}>
    <Text style={{ color: '#FFFFFF' }}>The browser lists the requests in its developer tools.</Text>
  </View>
);
