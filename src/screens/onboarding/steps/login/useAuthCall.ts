import { useEffect, useRef } from 'react';

import { readFailure } from '@/core/http';
import { toast } from '@/core/toast';
import { LoginFailure } from '@/session/user';
import { useOneAtATime } from '@/utils/useOneAtATime';

interface IOutcomes<Answer> {
  onAnswer?: (answer: Answer) => void;
  /** The customer has been told `message`. */
  onFailure?: (message: string, ofBackEnd: string) => void;
}

/** Calls of the login. An outcome that comes after its step has been left is dropped. */
export function useAuthCall() {
  const { isBusy, attempt } = useOneAtATime();
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => void (isShown.current = false);
  }, []);

  /** Resolves to whether the call was answered. */
  function follow<Answer>(answer: Promise<Answer>, { onAnswer, onFailure }: IOutcomes<Answer>): Promise<boolean> {
    function fail(error: unknown): void {
      const { message } = readFailure(error);
      if (!message || !isShown.current) return;
      toast('warning', message);
      onFailure?.(message, error instanceof LoginFailure ? error.ofBackEnd : '');
    }
    return answer.then(
      (given) => {
        if (isShown.current) onAnswer?.(given);
        return true;
      },
      (error) => {
        fail(error);
        return false;
      },
    );
  }

  const call = <Answer>(request: () => Promise<Answer>, outcomes: IOutcomes<Answer>): void =>
    attempt(() => follow(request(), outcomes));

  return { isLoading: isBusy, call, follow };
}
