import { useState } from 'react';

import { useAppRatingModalStore } from '@/stores/overlays';

import { loadRatingPrompt } from './ratingPrompt';

/** For a feature that asks for the prompt's content itself, and wants to know how the request goes. */
export function useGetAppRatingModalData() {
  const appRatingModalData = useAppRatingModalStore(({ ratingModalData }) => ratingModalData);
  const [status, setStatus] = useState<'idle' | 'loading' | 'failed'>('idle');

  function getAppRatingModalData(type: string): Promise<void> {
    setStatus('loading');
    return loadRatingPrompt(type).then(
      () => setStatus('idle'),
      () => setStatus('failed'),
    );
  }

  return [
    { appRatingModalData, isAppRatingModalDataLoading: status === 'loading', isError: status === 'failed' },
    { getAppRatingModalData },
  ] as const;
}
