import { useEffect, useRef } from 'react';

import { readFailure } from '@/core/http';
import { toast } from '@/core/toast';

import { useOneAtATime } from '../useOneAtATime';
import { Refusal } from './authRequests';

interface IOutcomes<Answer> {
  onAnswer?: (answer: Answer) => void;
  /** The customer has been told `message`: the back end's own, else the error's text. */
  onFailure?: (message: string, ofBackEnd?: string) => void;
}

/** A call of the login, one at a time. An outcome that comes after its step has been left is dropped. */
export function useAuthCall() {
  const { isBusy, attempt } = useOneAtATime();
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => void (isShown.current = false);
  }, []);

  function call<Answer>(request: () => Promise<Answer>, { onAnswer, onFailure }: IOutcomes<Answer>): void {
    function fail(error: unknown): void {
      const { answer, message, hasCustomerLeft } = readFailure(error);
      if (hasCustomerLeft || !isShown.current) return;
      toast('warning', answer?.message || message);
      onFailure?.(answer?.message || message, error instanceof Refusal ? message : answer?.message);
    }
    attempt(() => request().then((answer) => isShown.current && onAnswer?.(answer), fail));
  }

  return { isLoading: isBusy, call };
}
