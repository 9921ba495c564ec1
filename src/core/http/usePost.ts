import { useMutation } from '@tanstack/react-query';

import { postResource } from './nativeCore';
import type { IAnswer } from './types';

interface IOutcomes {
  onSuccess?: (answer: IAnswer) => void;
  onError?: (error: unknown) => void;
}

/** A POST on demand. Its body is `fields` with those given to `mutate` written over them. */
export function usePost({ url, ...fields }: { url: string; [field: string]: unknown }) {
  const { mutate, isPending, data, error, isError, isSuccess, status } = useMutation({
    mutationFn: ({ body }: { body?: object } & IOutcomes) => postResource(url, { ...fields, ...body }),
    // Here and not at `mutate`, where it would be lost when the customer has left the screen.
    onSuccess: (answer, { onSuccess }) => onSuccess?.(answer),
    onError: (failure, { onError }) => onError?.(failure),
  });
  return {
    mutate: (body?: object, outcomes: IOutcomes = {}) => mutate({ body, ...outcomes }),
    isLoading: isPending,
    data,
    error,
    isError,
    isSuccess,
    status,
  };
}
