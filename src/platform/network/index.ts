import { getNetworkStateAsync } from 'expo-network';

/** False as well when the device can't tell. */
export async function isConnected(): Promise<boolean> {
  try {
    return (await getNetworkStateAsync()).isConnected === true;
  } catch {
    return false;
  }
}
