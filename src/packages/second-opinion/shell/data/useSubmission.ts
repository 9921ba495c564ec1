import { useMutation } from '@tanstack/react-query';
import { useRef } from 'react';

import { logError } from '@/core/errors/logError';
import { readFailure } from '@/core/http';

import { toLoadError } from './soClient';

/** Something that the customer sends. A second press while it is under way does nothing. */
export function useSubmission<Values, Result>(
  send: (values: Values) => Promise<Result>,
  onSuccess?: (result: Result) => void,
) {
  const isUnderWay = useRef(false);
  const { mutate, isPending, isSuccess, error } = useMutation({
    mutationFn: send,
    onSuccess: (result) => onSuccess?.(result),
    onError: (failure) => logError(failure),
    onSettled: () => void (isUnderWay.current = false),
  });

  function onSubmit(values: Values): void {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    mutate(values);
  }

  const failure = readFailure(error).hasCustomerLeft ? undefined : toLoadError(error);
  return [{ isLoading: isPending, isSuccess, isError: Boolean(failure), error: failure }, { onSubmit }] as const;
}
