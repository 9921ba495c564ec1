import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function onAppStateChange(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

/** False while the app is in the background. */
export const useIsAppInFront = (): boolean =>
  useSyncExternalStore(onAppStateChange, () => AppState.currentState !== 'background');
