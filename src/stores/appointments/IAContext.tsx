import { noop } from 'es-toolkit';
import { createContext, type ReactNode, useState } from 'react';

interface IIAContext {
  /** Unknown until the slots have been asked for. */
  state: { isIAAvailable?: boolean };
  actions: { setIsIAAvailable: (isAvailable?: boolean) => void };
}

export const IAContext = createContext<IIAContext>({
  state: { isIAAvailable: false },
  actions: { setIsIAAvailable: noop },
});

/** Whether a doctor would take a call right now: an instant appointment. */
export function IAProvider({ children }: { children?: ReactNode }) {
  const [isIAAvailable, setIsIAAvailable] = useState<boolean>();
  return <IAContext value={{ state: { isIAAvailable }, actions: { setIsIAAvailable } }}>{children}</IAContext>;
}
