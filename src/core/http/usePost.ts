import { useMutation } from '@tanstack/react-query';

import { postResource } from './nativeCore';
import type { IAnswer } from './types';

type OnSuccess = (answer: IAnswer) => void;

/** A POST on demand. Its body is `fields` with those given to `mutate` written over them. */
export function usePost({ url, ...fields }: { url: string; [field: string]: unknown }) {
  const { mutate, isPending, data, error, isError, isSuccess, status } = useMutation({
    mutationFn: ({ body }: { body?: object; onSuccess?: OnSuccess }) => postResource(url, { ...fields, ...body }),
    // Here and not at `mutate`, where it would be lost when the customer has left the screen.
    onSuccess: (answer, { onSuccess }) => onSuccess?.(answer),
  });
  return {
    mutate: (body?: object, { onSuccess }: { onSuccess?: OnSuccess } = {}) => mutate({ body, onSuccess }),
    isLoading: isPending,
    data,
    error,
    isError,
    isSuccess,
    status,
  };
}
