import { noop } from 'es-toolkit';
import { createContext, type PropsWithChildren } from 'react';

import { setterOf, useConsultationStore, useEmptiedWithCustomer } from './useConsultationStore';

const actions = { setIsIAAvailable: setterOf('isIAAvailable') };
const forget = () => actions.setIsIAAvailable(undefined);

interface IIAContext {
  /** Unknown until the slots have been asked for. */
  state: { isIAAvailable?: boolean };
  actions: typeof actions;
}

export const IAContext = createContext<IIAContext>({
  state: { isIAAvailable: false },
  actions: { setIsIAAvailable: noop },
});

/** Whether a doctor would take a call right now: an instant appointment. */
export function IAProvider({ children }: PropsWithChildren) {
  const isIAAvailable = useConsultationStore((state) => state.isIAAvailable);
  useEmptiedWithCustomer(forget);
  return <IAContext value={{ state: { isIAAvailable }, actions }}>{children}</IAContext>;
}
