import { useFocusEffect } from '@react-navigation/native';
import { type Query, useQuery, useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect } from 'react';

import { readFailure } from '@/core/http';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { NO_PRODUCT, productPageOf } from './productRequest';

const hasFailed = ({ state }: Query) => state.status === 'error';

/** A load that fails says so, and is also tried again when the customer comes back to the screen. */
export function useProductAnswer(urlKey: string) {
  const client = useQueryClient();
  const { data: page, error, isFetching, refetch } = useQuery(productPageOf(urlKey));

  // The cache keeps an earlier visit's failure until the new answer is there.
  const failure = isFetching ? null : error;
  const hasPage = page !== undefined;
  useEffect(() => {
    // In the place of a page the screen tells of it.
    if (failure) apiErrorToastAndEvent({ error: failure, showToast: hasPage });
  }, [failure, hasPage]);

  useFocusEffect(
    useCallback(() => {
      const { queryKey } = productPageOf(urlKey);
      void client.refetchQueries({ queryKey, predicate: hasFailed }, { cancelRefetch: false });
    }, [client, urlKey]),
  );

  return {
    page,
    isLoading: isFetching && !hasPage,
    failureText: readFailure(failure).answer?.message || NO_PRODUCT,
    tryAgain: () => void refetch({ cancelRefetch: false }),
  };
}
