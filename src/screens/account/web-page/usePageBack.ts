import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';

import { goBack } from '@/actions';
import { useAppConfigStore } from '@/config/appConfig';
import { namedRoute } from '@/core/navigation/namedRoute';
import { navigationRef } from '@/core/navigation/navigationRef';
import { RouteActions } from '@/core/navigation/routeActions';
import { SCREENS } from '@/core/navigation/screenNames';
import { filledText, openRecord, record } from '@/core/shape';
import { useBackKeyOffer } from '@/navigation/useBackKey';
import type { IWebView } from '@/platform/web-view';

import type { WebPageParams } from './webPageParams';

const fallbackConfig = record({ webviewFallback: record({ actionData: openRecord({ path: filledText }) }) });

/** A page with nothing below it, as after a link, makes way for the screen that the back end names. */
export function leavePage(way: 'back' | 'toTop'): void {
  if (navigationRef.canGoBack()) {
    return way === 'back' ? navigationRef.goBack() : navigationRef.dispatch(RouteActions.popToTop());
  }
  const { path, ...params } = fallbackConfig(useAppConfigStore.getState().appConfig)?.webviewFallback?.actionData ?? {};
  const fallback = namedRoute(path, params) ?? { name: SCREENS.ROOT };
  navigationRef.dispatch(RouteActions.replace(fallback.name, fallback.params));
}

interface IShownPage {
  webView: RefObject<IWebView | null>;
  /** Whether the web view has a page behind this one. */
  canGoBack: RefObject<boolean>;
}

/** Sees to the phone's back button, and returns what the top bar's does. */
export function usePageBack(params: WebPageParams, { webView, canGoBack }: IShownPage): () => boolean {
  const { isRookPage, isThankYouPage, isOrderHistoryPage } = params;
  const fetchOrdersData = isOrderHistoryPage ? params.fetchOrdersData : undefined;
  const hasLeftByButton = useRef(false);

  function leaveByButton(): void {
    hasLeftByButton.current = true;
    leavePage('back');
  }

  function onWebViewBackPress(): boolean {
    if (isThankYouPage) {
      leavePage('toTop');
      return true;
    }
    fetchOrdersData?.();
    const hasHistory = canGoBack.current;
    if (hasHistory && !isRookPage) webView.current?.goBack();
    else leaveByButton();
    return isRookPage || hasHistory;
  }

  useBackKeyOffer(() => {
    if (isRookPage) goBack(navigationRef);
    else if (canGoBack.current) webView.current?.goBack();
    else if (isThankYouPage) leavePage('toTop');
    else if (isOrderHistoryPage) onWebViewBackPress();
    else return false;
    return true;
  });

  // An iPhone's swipe passes neither button.
  const catchUp = useEffectEvent(() => hasLeftByButton.current || fetchOrdersData?.());
  useEffect(() => () => void catchUp(), []);

  return onWebViewBackPress;
}
