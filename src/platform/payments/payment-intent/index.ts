import { startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';

import { hasStandIns } from '../../stand-in';
import { visitProvider } from '../payment-stand-in';

/** Android's code for an app that was left without doing what it was asked. */
export const RESULT_CANCELED = 0;
const RESULT_OK = -1;

export interface IPaymentAppResult {
  /** Only Android tells one. */
  resultCode?: number;
}

/** Resolves when the customer is back on Android, and as soon as the app is open on iOS. Rejects when it can't start. */
export async function startPaymentApp(link: string, appIdentifier: string): Promise<IPaymentAppResult> {
  if (hasStandIns()) {
    const orderId = new URLSearchParams(link.slice(link.indexOf('?'))).get('tr') ?? '';
    const word = await visitProvider({ provider: 'Payment app', orderId });
    return { resultCode: word === 'charged' ? RESULT_OK : RESULT_CANCELED };
  }
  if (Platform.OS === 'android') {
    const { resultCode } = await startActivityAsync('android.intent.action.VIEW', {
      data: link,
      packageName: appIdentifier,
    });
    return { resultCode };
  }
  await Linking.openURL(link);
  return {};
}
