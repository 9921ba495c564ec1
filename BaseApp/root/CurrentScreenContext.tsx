/*
 * Shares a name that a screen sets for itself with whatever reads the context. Under the provider
 * it is undefined until a screen sets one; without a provider it is empty, and setting it does
 * nothing.
 */
import { noop } from 'es-toolkit';
import { createContext, type ReactNode, useState } from 'react';

interface ICurrentScreen {
  /** A name that screens give themselves; the route names are in `useCurrentScreen`. */
  state: { currentScreen?: string };
  actions: { setCurrentScreen: (currentScreen: string) => void };
}

export const CurrentScreenContext = createContext<ICurrentScreen>({
  state: { currentScreen: '' },
  actions: { setCurrentScreen: noop },
});

export function CurrenScreenProvider({ children }: { children?: ReactNode }) {
  const [currentScreen, setCurrentScreen] = useState<string>();
  return (
    <CurrentScreenContext value={{ state: { currentScreen }, actions: { setCurrentScreen } }}>
      {children}
    </CurrentScreenContext>
  );
}
