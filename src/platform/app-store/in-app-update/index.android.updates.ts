import type { checkUpdate as elsewhere } from '.';
import { openKit } from '../../kit';

const { tell } = openKit(() => require('expo-in-app-updates') as typeof import('expo-in-app-updates'));

export const checkUpdate: typeof elsewhere = () =>
  tell(async (kit) => {
    const { updateAvailable, immediateAllowed } = await kit.checkForUpdate();
    // Never in the background: the kit restarts the app as soon as that download ends, be it during a payment.
    if (updateAvailable && immediateAllowed) await kit.startUpdate(true);
  });
