/*
 * Changes and reads the launcher icon through the platform's module, whose functions may be
 * absent. Failures are logged here and don't reach the caller.
 */
import { Platform } from 'react-native';

import { logError } from '@/core/errors/logError';
import { showToast } from '@/core/toast';
import { getAppIconModule } from '@/platform/app-icon';

interface IIconChange {
  newIcon: string;
  successText?: string;
  errorText?: string;
}

async function updateAppIcon({
  newIcon,
  successText = 'Icon Updated Successfully!',
  errorText = 'Icon Already In Use',
}: IIconChange): Promise<void> {
  const appIcon = getAppIconModule();
  // A build without this function does nothing, and the customer gets no message.
  if (!appIcon.changeIcon) return;
  try {
    await appIcon.changeIcon(newIcon);
    // iOS tells the customer itself.
    if (Platform.OS === 'android') showToast({ text1: successText });
  } catch (error) {
    logError(error, { context: 'updateAppIcon' });
    showToast({ type: 'bad', text1: errorText });
  }
}

async function getAppIcon(): Promise<string | undefined> {
  try {
    // Without `await` a rejection would bypass the catch below.
    return await getAppIconModule().getIcon?.();
  } catch (error) {
    logError(error, { context: 'getAppIcon' });
    return undefined;
  }
}

/**
 * Created once, so the hook returns the same object at each render.
 */
const actions = { updateAppIcon, getAppIcon };

export const useAppIcon = (): typeof actions => actions;
