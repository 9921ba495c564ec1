import { isPlainObject } from 'es-toolkit';

import { STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { readStoredJson } from '@/core/storage/readStoredJson';
import { useUserPreferenceStore } from '@/core/userPreferences';
import { useAppLogoStore } from '@/stores/app-logo';

/** Brings back what earlier runs settled: the customer's language and such, and the logo of the day. */
export async function restoreChoices(): Promise<void> {
  const preferences = await readStoredJson(STORAGE_KEYS.USER_PREFERENCES);
  if (isPlainObject(preferences)) useUserPreferenceStore.getState().setUserPreference(preferences);
  const logo = await readStoredJson(ProtectedStorageAsync.keys.APP_LOGO);
  if (isPlainObject(logo)) useAppLogoStore.getState().setLogo(logo);
}
