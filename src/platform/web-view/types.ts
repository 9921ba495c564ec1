import type { Ref } from 'react';

export interface IWebView {
  goBack: () => void;
  /** The page gets the text as the data of a message event. */
  postMessage: (text: string) => void;
  injectJavaScript: (script: string) => void;
}

export interface IPageEvent<Details = object> {
  /** `url` is the page's address, or only its origin. */
  nativeEvent: { url?: string } & Details;
}

export interface IWebViewProps {
  ref?: Ref<IWebView>;
  /** A browser sends neither these headers nor the user agent. */
  source: { uri: string; headers?: Record<string, string> };
  userAgent?: string;
  /** Runs in each page once its document has loaded. */
  injectedJavaScript?: string;
  cacheEnabled?: boolean;
  /** An iPhone then keeps what the page stores only as long as this view, since nothing could clear it later. */
  holdsLogin?: boolean;
  /** Also after a failure. */
  onLoadEnd?: (event: IPageEvent) => void;
  /** A browser doesn't tell. */
  onError?: (event: Partial<IPageEvent<{ description?: string }>>) => void;
  onMessage?: (event: IPageEvent<{ data: string }>) => void;
  /** May name a page that is only about to come. */
  onNavigationStateChange?: (state: { url: string; canGoBack: boolean }) => void;
}

export interface IStorageSweepProps {
  origin: string;
  onDone: () => void;
}
