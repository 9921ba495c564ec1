/*
 * Holds one flag that starts as false and shares it, with its setter, through a context. When a
 * consumer sets it to true, an effect switches off the root shell in the launch store.
 */
import { noop } from 'es-toolkit';
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';

import { useAppLaunchStore } from '@/navigation/state';

interface INavigationContext {
  /** True from the first change of screen on. */
  state: { isNavigationReady: boolean };
  actions: { setIsNavigationReady: (isNavigationReady: boolean) => void };
}

/**
 * Outside the provider a consumer reads false and its setter does nothing, without an error.
 */
export const navigationContext = createContext<INavigationContext>({
  state: { isNavigationReady: false },
  actions: { setIsNavigationReady: noop },
});

export const useNavigationContext = (): INavigationContext => useContext(navigationContext);

/** Lifts the launch shell when there is a first screen beneath it. */
export function NavigationProvider({ children }: { children?: ReactNode }) {
  const [isNavigationReady, setIsNavigationReady] = useState(false);
  useEffect(() => {
    // Only true has an effect: setting the flag back does not bring the shell back.
    if (isNavigationReady) useAppLaunchStore.getState().setShowRootAppShell(false);
  }, [isNavigationReady]);
  return (
    <navigationContext.Provider value={{ state: { isNavigationReady }, actions: { setIsNavigationReady } }}>
      {children}
    </navigationContext.Provider>
  );
}
