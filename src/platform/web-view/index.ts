export type { IPageEvent, IWebView } from './types';
export { WebView } from './WebView';
