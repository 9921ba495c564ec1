import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** In the background the chat has no connection, and what was sent meanwhile is never told: it has to be asked for. */
export function useWhenBackInFront(catchUp: () => unknown): void {
  const onReturn = useEffectEvent(catchUp);
  useEffect(() => {
    const changes = AppState.addEventListener('change', (appState) => {
      if (appState === 'active') onReturn();
    });
    return () => changes.remove();
  }, []);
}
