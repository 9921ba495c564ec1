import { useEffect, useRef } from 'react';

import { toast } from '@/core/toast';
import { readLoginFailure } from '@/session/user';
import { useOneAtATime } from '@/utils/useOneAtATime';

export type ILoginFailure = ReturnType<typeof readLoginFailure>;

interface ICourse<Answer> {
  /** The request goes out. */
  onSend?: () => void;
  onAnswer?: (answer: Answer) => void;
  /** The customer has been told. */
  onFailure?: (failure: ILoginFailure) => void;
}

/** A request of the login. An outcome that comes after its step has been left is dropped. */
export function useAuthCall<Payload, Answer>(request: (payload: Payload) => Promise<Answer>) {
  const { isBusy, attempt } = useOneAtATime();
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => void (isShown.current = false);
  }, []);

  function follow(payload: Payload, { onSend, onAnswer, onFailure }: ICourse<Answer>): Promise<void> {
    function fail(error: unknown): void {
      const failure = readLoginFailure(error);
      if (!failure.told || !isShown.current) return;
      toast('warning', failure.told);
      onFailure?.(failure);
    }
    onSend?.();
    return request(payload).then((answer) => {
      if (isShown.current) onAnswer?.(answer);
    }, fail);
  }

  /** Does nothing while the last one runs. */
  const call = (payload: Payload, course: ICourse<Answer>): void => attempt(() => follow(payload, course));

  return { isLoading: isBusy, call, follow };
}
