/*
 * Loads a page of widgets and returns it with isDone, which tells a finished attempt from a
 * running one.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { BRAND_CONFIG } from '@/config/brand/brandConfig';
import { logError } from '@/core/errors/logError';
import { fetchResource } from '@/core/http';
import type { Shaped } from '@/core/shape';
import { widgetsPage } from '@/widgets/pageShapes';

/** Fetches a page whenever its screen comes into view. The one before stays until then, and after a failure. */
export function useContactSyncSkelton(url: string) {
  const [page, setPage] = useState<Shaped<typeof widgetsPage>>();
  const [isDone, setIsDone] = useState(false);

  // Without useCallback each render would bring a new effect, which would run, set state and so
  // cause the next render.
  useFocusEffect(
    useCallback(() => {
      setIsDone(false);
      fetchResource(BRAND_CONFIG.BASE_URL + url)
        .then(({ isError, message, data }) => {
          // Throwing takes a reported failure past setPage and into the same log as a network
          // error.
          if (isError) throw new Error(message);
          setPage(widgetsPage(data));
        })
        .catch((error: unknown) => logError(error, { context: 'useContactSyncSkelton' }))
        .finally(() => setIsDone(true));
    }, [url]),
  );
  return { page, isDone };
}
