import { uuid } from 'expo';
import * as Application from 'expo-application';
import { Platform } from 'react-native';

const BROWSER_ID = 'device-id';

let browserId: string | undefined;

/** A browser tells nothing of its device, so it gets a random id and keeps it. */
function getBrowserId(): string {
  try {
    browserId ??= localStorage.getItem(BROWSER_ID) ?? uuid.v4();
    localStorage.setItem(BROWSER_ID, browserId);
  } catch {
    // Storage may be blocked. The id then lasts for this run.
    browserId ??= uuid.v4();
  }
  return browserId;
}

/** Tells this device from others, across starts. "" while an iPhone that was restarted is still locked. */
export async function getUniqueId(): Promise<string> {
  if (Platform.OS === 'web') return getBrowserId();
  if (Platform.OS === 'android') return Application.getAndroidId();
  return (await Application.getIosIdForVendorAsync()) ?? '';
}
