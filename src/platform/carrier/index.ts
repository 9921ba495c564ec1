import { withTimeout } from 'es-toolkit';
import { getCarrierNameAsync } from 'expo-cellular';

/** Milliseconds. The payment page waits for it. */
const PATIENCE = 500;

/** "" without a SIM card, in a browser, and where the phone keeps it to itself. Rejects when the phone doesn't answer. */
export const getCarrierName = async (): Promise<string> => (await withTimeout(getCarrierNameAsync, PATIENCE)) ?? '';
