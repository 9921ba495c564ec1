import { noop, withTimeout } from 'es-toolkit';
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

/** Milliseconds. Every request waits for the id. */
const PATIENCE = 500;

let vendorId = '';

async function getVendorId(): Promise<string> {
  vendorId ||= (await withTimeout(Application.getIosIdForVendorAsync, PATIENCE).catch(noop)) ?? '';
  return vendorId;
}

/** Tells this device from others, across starts. "" while an iPhone that was restarted is still locked, or doesn't answer. */
export async function getUniqueId(): Promise<string> {
  if (Platform.OS === 'web') return getBrowserId();
  if (Platform.OS === 'android') return Application.getAndroidId();
  return getVendorId();
}
