import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { logError } from '@/core/errors/logError';
import { filledText, record } from '@/core/shape';

import { getExperts } from '../shell/data/experts';

export const expertsParams = record({ category: filledText });

interface IExpertsWish {
  category?: string;
  /** Nothing is asked meanwhile, and at once afterwards. */
  isPaused?: boolean;
  /** Milliseconds from an answer to the next request. */
  interval?: number;
}

/** The experts and the blocks between them. A failure keeps the list. */
export function useExperts({ category, isPaused = false, interval }: IExpertsWish) {
  const { data, error, isFetched, refetch } = useQuery({
    queryKey: ['so', 'experts', category],
    queryFn: async () => (await getExperts(1, category)).data,
    enabled: !isPaused,
    refetchInterval: interval,
    placeholderData: keepPreviousData,
    gcTime: 0,
  });

  useEffect(() => {
    if (error) logError(error);
  }, [error]);

  return {
    doctors: data?.doctors ?? [],
    categoryData: data?.categoryData,
    hasFailed: !data && !!error,
    loading: !data && !isFetched,
    onRefetch: () => refetch(),
  };
}
