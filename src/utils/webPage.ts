import { logError } from '@/core/errors/logError';
import type { IWebView } from '@/platform/web-view';

type WebViewRef = { readonly current: IWebView | null } | null | undefined;

/** A name that the address has already is added again. Nothing for an address that isn't whole. */
export function appendSearchParamsToURL(url: string, params: Readonly<Record<string, unknown>>): string | undefined {
  const address = URL.parse(url);
  if (!address) {
    // Without the address, which may hold a token.
    logError(new TypeError('Invalid URL'), { context: 'appendSearchParamsToURL', location: 'WebPage.utils' });
    return undefined;
  }
  const query = new URLSearchParams(address.search);
  for (const [name, value] of Object.entries(params)) query.append(name, String(value));
  address.search = query.toString();
  return address.href;
}

export function postMessageToWebView(webView: WebViewRef, message: object): void {
  webView?.current?.postMessage(JSON.stringify(message));
}

export function runJavascriptOnWebpage(webView: WebViewRef, script: string): void {
  webView?.current?.injectJavaScript(script);
}
