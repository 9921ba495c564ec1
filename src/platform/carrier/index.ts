import { getCarrierNameAsync } from 'expo-cellular';

/** "" without a SIM card, in a browser, and where the phone keeps it to itself. */
export const getCarrierName = async (): Promise<string> => (await getCarrierNameAsync()) ?? '';
