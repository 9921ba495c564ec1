import { useFocusEffect } from '@react-navigation/native';
import { type Query, useQuery, useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect } from 'react';

import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { productPageOf } from './productRequest';

const hasFailed = ({ state }: Query) => state.status === 'error';

/** A load that fails says so, and is tried again when the customer comes back to the screen. */
export function useProductAnswer(urlKey: string) {
  const client = useQueryClient();
  const { data: page, error, isPending, isFetching } = useQuery(productPageOf(urlKey));

  // The cache keeps an earlier visit's failure until the new answer is there.
  const failure = isFetching ? null : error;
  useEffect(() => {
    if (failure) apiErrorToastAndEvent({ error: failure, showToast: true });
  }, [failure]);

  useFocusEffect(
    useCallback(() => {
      const { queryKey } = productPageOf(urlKey);
      void client.refetchQueries({ queryKey, predicate: hasFailed }, { cancelRefetch: false });
    }, [client, urlKey]),
  );

  return { page, isLoading: isPending };
}
