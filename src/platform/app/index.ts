import { reloadAppAsync } from 'expo';
import { BackHandler, Linking, Platform } from 'react-native';

const lastTasks = new Set<() => Promise<unknown>>();

/** For whoever has something to store for the run that follows a restart. The task must not reject. */
export const beforeRestart = (task: () => Promise<unknown>): void => void lastTasks.add(task);

/** Ends this run of the app and begins another one at the entry point. What is stored survives. */
export async function restart(): Promise<void> {
  await Promise.all([...lastTasks].map((task) => task()));
  await reloadAppAsync();
}

/** Leaves the app as the last press of the back button does. A browser stays on its page. */
export const exit = (): void => BackHandler.exitApp();

/** Shows what the phone lets the app do. A browser has no such page. */
export async function openSettings(): Promise<void> {
  if (Platform.OS !== 'web') await Linking.openSettings();
}
