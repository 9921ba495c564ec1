import { useEffect, useEffectEvent, useState } from 'react';

import { useCurrentScreen } from '@/navigation/state';
import { usePageContent } from '@/shared/product/productPage';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { useMiniPage } from './miniPageRequest';

export interface IPreviewed {
  urlKey?: string;
  /** Where the preview was opened from, as events name it. */
  source?: string;
}

export interface IMiniProductPageProps {
  state: {
    data?: IPreviewed;
    /** The screen on which the preview opens. It closes when another one comes. */
    bottomSheetMountScreen?: string;
  };
  actions?: { forceCloseProductPreview?: () => void };
}

export function useMiniProductPageBottomSheet({ state, actions }: IMiniProductPageProps) {
  const { urlKey = '', source = '' } = state.data ?? {};
  const { data: page, isFetching, refetch } = useMiniPage(urlKey);
  const { context, onFaqLoadMore } = usePageContent(page);
  const [mountScreen = ''] = useState(state.bottomSheetMountScreen);
  const hasScreenChanged = useCurrentScreen(({ currentScreenName }) => currentScreenName !== mountScreen);

  const report = useEffectEvent(() => analytics.trigger(EVENT_MAP.PRODUCT_INFO_CLICKED, { urlKey, source }));
  const close = useEffectEvent(() => actions?.forceCloseProductPreview?.());
  useEffect(() => {
    report();
    return () => close();
  }, []);
  useEffect(() => {
    if (hasScreenChanged) close();
  }, [hasScreenChanged]);

  const sheet = {
    isLoading: isFetching && !page,
    pageData: page?.pageData,
    context,
    tryAgain: urlKey ? () => void refetch() : undefined,
  };
  return [sheet, { onFaqLoadMore }] as const;
}
