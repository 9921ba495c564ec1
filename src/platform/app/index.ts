import { reloadAppAsync } from 'expo';
import { BackHandler } from 'react-native';

/** Ends this run of the app and begins another one at the entry point. What is stored survives. */
export const restart = (): Promise<void> => reloadAppAsync();

/** Leaves the app as the last press of the back button does. A browser stays on its page. */
export const exit = (): void => BackHandler.exitApp();
