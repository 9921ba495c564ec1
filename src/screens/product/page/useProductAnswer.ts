import { useFocusEffect } from '@react-navigation/native';
import { type Query, useQuery, useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect, useState } from 'react';

import { nextMoment } from '@/core/answers';
import { readFailure } from '@/core/http';
import { usePageInFront } from '@/session/changes';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { fetchProduct, NO_PRODUCT, productPageOf } from './productRequest';

const hasFailed = ({ state }: Query) => state.status === 'error';

/** A load that fails is also tried again when the customer comes back to the screen. */
export function useProductAnswer(urlKey: string) {
  const client = useQueryClient();
  const { data: page, error, isFetching, refetch } = useQuery(productPageOf(urlKey));

  // The page of an earlier visit, which shows first, and the one that renews it count as one answer.
  const [askedAt, setAskedAt] = useState(nextMoment);
  /** Nobody has asked for it, so a failure isn't told: the page stays as it was. */
  async function renew(): Promise<void> {
    const moment = nextMoment();
    client.setQueryData(productPageOf(urlKey).queryKey, await fetchProduct(urlKey));
    setAskedAt(moment);
  }
  usePageInFront(renew);

  // The cache keeps an earlier visit's failure until the new answer is there.
  const failure = isFetching ? null : error;
  useEffect(() => {
    // The screen tells of it in the place of the page. One that shows already stays as it was.
    if (failure) apiErrorToastAndEvent({ error: failure });
  }, [failure]);

  useFocusEffect(
    useCallback(() => {
      const { queryKey } = productPageOf(urlKey);
      void client.refetchQueries({ queryKey, predicate: hasFailed }, { cancelRefetch: false });
    }, [client, urlKey]),
  );

  return {
    page,
    askedAt,
    isLoading: isFetching && page === undefined,
    failureText: readFailure(failure).answer?.message || NO_PRODUCT,
    tryAgain: () => void refetch({ cancelRefetch: false }),
  };
}
