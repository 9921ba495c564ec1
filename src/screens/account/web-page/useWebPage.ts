import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform } from 'react-native';

import { useAppActions } from '@/actions';
import { useContactSyncGenericAction, useWhatsAppShare } from '@/actions/device';
import { reportSwitch } from '@/actions/reportSwitch';
import { logError } from '@/core/errors/logError';
import { amount } from '@/core/shape';
import { useIsScreenInFront } from '@/lumo/src/components/common/AppModal';
import { requestCameraPermission } from '@/platform/camera';
import type { IPageEvent, IWebView } from '@/platform/web-view';
import { useDigitalWallet } from '@/stores/app-utilities';
import { fetchMiniCart } from '@/stores/cart';
import { postMessageToWebView, runJavascriptOnWebpage } from '@/utils/webPage';

import { isTrustedPage, pageAddress } from './pageAddress';
import { appActionOf, readPageMessage } from './pageMessages';
import { usePageBack } from './usePageBack';
import { usePageLogin } from './usePageLogin';
import type { WebPageParams } from './webPageParams';

const runString = 'window.customDataLayer = Object.assign({}, window.customDataLayer, { isApp: true }); true;';

const NO_PAGES = { loaded: '', coming: '' };

/** For an answer that takes a while: by then another page may show, or the next customer's. */
function wayBackTo(webView: RefObject<IWebView | null>, showsTrustedPage: () => boolean) {
  const asker = webView.current;
  return {
    get current() {
      return webView.current === asker && showsTrustedPage() ? asker : null;
    },
  };
}

/** What stands between a web page and the app: the page's address and login, its messages, and the way back. */
export function useWebPage(params: WebPageParams) {
  const { url, from } = params;
  const { handleAppAction } = useAppActions();
  const { formattedContacts } = useContactSyncGenericAction();
  const sendOnWhatsApp = useWhatsAppShare();
  const isFocused = useIsScreenInFront();
  const { isTokenFetched, tokens, recentlyViewedPdps, visitor } = usePageLogin(isFocused);
  const { urlWithTokens, authTokens } = pageAddress(params, tokens);
  const [webViewHeight, setWebViewHeight] = useState<number>();
  const webView = useRef<IWebView>(null);
  const canGoBack = useRef(false);
  const pages = useRef(NO_PAGES);
  const onWebViewBackPress = usePageBack(params, { webView, canGoBack });
  const markLoaded = useAfterVisit(url, from);

  // Either drops the web view.
  useEffect(
    () => () => {
      canGoBack.current = false;
      pages.current = NO_PAGES;
    },
    [isFocused, visitor],
  );

  useEffect(() => {
    if (Platform.OS === 'android' && url.includes('ft_rcp=true')) requestCameraPermission().catch(logError);
  }, [url]);

  /** Between two pages nobody can tell which of them would get what is sent. */
  function showsTrustedPage(): boolean {
    const known = Object.values(pages.current).filter(Boolean);
    return known.length > 0 && known.every(isTrustedPage);
  }

  async function answerWithContacts(): Promise<void> {
    const asker = wayBackTo(webView, showsTrustedPage);
    const answer = await formattedContacts();
    runJavascriptOnWebpage(asker, `window.postMessage(${JSON.stringify(answer)}, '*'); true;`);
  }

  function handleMessageFromWebView({ nativeEvent }: IPageEvent<{ data: string }>): void {
    if (!isTrustedPage(nativeEvent.url || pages.current.loaded)) return;
    const message = readPageMessage(nativeEvent.data);
    reportSwitch('useWebPage', message.actions);
    if (message.actions === 'FETCH_CONTACTS') void answerWithContacts();
    else if (message.actions === 'DYNAMIC_HEIGHT') setWebViewHeight(amount(message.actionData.webviewHeight));
    else void handleAppAction(appActionOf(message, wayBackTo(webView, showsTrustedPage)));
  }

  function handleLoadEnd({ nativeEvent }: IPageEvent): void {
    markLoaded();
    pages.current = { loaded: nativeEvent.url ?? '', coming: '' };
    if (from === 'DIGITAL_WALLET' && showsTrustedPage()) postMessageToWebView(webView, { recentlyViewedPdps });
  }

  function handleError({ nativeEvent }: Partial<IPageEvent<{ description?: string }>>): void {
    if (nativeEvent) logError(Object.assign(new Error(nativeEvent.description), { name: 'WEBVIEW_ERROR' }));
  }

  return {
    state: { isTokenFetched, isFocused, visitor, webView, runString, urlWithTokens, authTokens, webViewHeight },
    actions: {
      onWebViewBackPress,
      handleLoadEnd,
      handleMessageFromWebView,
      setCanGoBack: (hasHistory: boolean) => void (canGoBack.current = hasHistory),
      setComingPage: (coming: string) => void (pages.current = { ...pages.current, coming }),
      handleError,
      sendOnWhatsApp,
    },
  };
}

export type IWebPageBridge = ReturnType<typeof useWebPage>;

/** Some pages change cart or wallet by themselves. Returns what tells it that a page has loaded. */
function useAfterVisit(url: string, from: string): () => void {
  const { fetchDigitalWalletPoints } = useDigitalWallet();
  const hasLoaded = useRef(false);
  const refreshWallet = useEffectEvent(() => hasLoaded.current && fetchDigitalWalletPoints());
  useEffect(
    () => () => {
      if (url.includes('/form-cart?')) void fetchMiniCart();
      if (from === 'DIGITAL_WALLET') void refreshWallet();
    },
    [url, from],
  );
  return () => void (hasLoaded.current = true);
}
