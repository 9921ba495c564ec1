export type { IPageEvent, IWebView, IWebViewProps } from './types';
export { WebView } from './WebView';
