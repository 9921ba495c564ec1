/*
 * Offers three answer fields of the consultation store, with their setters and a reset, to the
 * views below a provider.
 */
import { pick } from 'es-toolkit';
import { createContext, type PropsWithChildren } from 'react';
import { useShallow } from 'zustand/react/shallow';

import {
  type IInstantCallAnswers,
  NO_ANSWERS,
  setterOf,
  useConsultationStore,
  useEmptiedWithCustomer,
} from './useConsultationStore';

const actions = {
  setSelectedOptions: setterOf('selectedOptions'),
  setselectedOptionsWithText: setterOf('selectedOptionsWithText'),
  setIsFormCompleted: setterOf('isFormCompleted'),
  reset: (): true => {
    // Zustand merges this into the state, so fields that NO_ANSWERS doesn't name keep their
    // values.
    useConsultationStore.setState(NO_ANSWERS);
    return true;
  },
};

/**
 * Outside the provider a reader gets undefined and has to check for it.
 */
export const IA_QuestionsContext = createContext<{ state: IInstantCallAnswers; actions: typeof actions } | undefined>(
  undefined,
);

/** The answers that the customer gives on the way to an instant call. */
export function IA_QuestionsProvider({ children }: PropsWithChildren) {
  // pick builds a new object on every call; without the shallow comparison each one would count as
  // a change.
  const state = useConsultationStore(
    useShallow((all) => pick(all, ['selectedOptions', 'selectedOptionsWithText', 'isFormCompleted'])),
  );
  useEmptiedWithCustomer(actions.reset);
  return <IA_QuestionsContext value={{ state, actions }}>{children}</IA_QuestionsContext>;
}
