/*
 * Wraps a mutation so that one hook sends one thing at a time. `onSubmit` raises a ref and starts
 * `send`; `onSettled` lowers it after success and failure alike, which lets the next press
 * through.
 */
import { useMutation } from '@tanstack/react-query';
import { useRef } from 'react';

import { logError } from '@/core/errors/logError';
import { readFailure } from '@/core/http';

import { type ILoadError, toLoadError } from './soClient';

const failureOf = (error: unknown) => (readFailure(error).hasCustomerLeft ? undefined : toLoadError(error));

export interface IOutcomes<Result> {
  onSuccess: (result: Result) => void;
  onFailure?: (failure: ILoadError) => void;
}

/** Something that the customer sends. A second press while it is under way does nothing. */
export function useSubmission<Values, Result>(
  send: (values: Values) => Promise<Result>,
  onSuccess?: (result: Result) => void,
  onFailure?: (failure: ILoadError) => void,
) {
  // A ref changes at once, while `isPending` changes with the next render, too late for two
  // presses in a row.
  const isUnderWay = useRef(false);
  const { mutate, isPending, isSuccess, error } = useMutation({
    mutationFn: send,
    onSuccess: (result) => onSuccess?.(result),
    onError(cause) {
      logError(cause);
      // Undefined when the customer has left: the error is logged, but neither `onFailure` nor
      // `isError` tells of it.
      const failure = failureOf(cause);
      if (failure) onFailure?.(failure);
    },
    onSettled: () => void (isUnderWay.current = false),
  });

  function onSubmit(values: Values): void {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    mutate(values);
  }

  const failure = failureOf(error);
  return [{ isLoading: isPending, isSuccess, isError: Boolean(failure), error: failure }, { onSubmit }] as const;
}
