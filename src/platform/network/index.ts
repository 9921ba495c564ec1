import { getNetworkStateAsync } from 'expo-network';

/** False as well when the device can't tell. */
export async function isConnected(): Promise<boolean> {
  try {
    return (await getNetworkStateAsync()).isConnected === true;
  } catch {
    return false;
  }
}

/** Only when the device is sure. */
export async function isOffline(): Promise<boolean> {
  try {
    return (await getNetworkStateAsync()).isConnected === false;
  } catch {
    return false;
  }
}
