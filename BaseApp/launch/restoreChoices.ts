import { isPlainObject } from 'es-toolkit';

import { STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { parseStoredJson } from '@/core/storage/parseStoredJson';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { useUserPreferenceStore } from '@/core/userPreferences';
import { useAppLogoStore } from '@/stores/app-logo';

const read = async (key: string) => parseStoredJson(key, await ProtectedStorageAsync.getItem(key));

/** Brings back what earlier runs settled: the customer's language and such, and the logo of the day. */
export async function restoreChoices(): Promise<void> {
  const preferences = await read(STORAGE_KEYS.USER_PREFERENCES);
  if (isPlainObject(preferences)) useUserPreferenceStore.getState().setUserPreference(preferences);
  const logo = await read(ProtectedStorageAsync.keys.APP_LOGO);
  if (isPlainObject(logo)) useAppLogoStore.getState().setLogo(logo);
}
