import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/** The picture that the system shows from the tap on the icon on. */
export const splash = {
  /** Otherwise it goes with the app's first frame, whatever that shows. */
  keep: (): Promise<boolean> => preventAutoHideAsync(),
  /** Does nothing the second time. */
  hide,
};
