export { StorageSweep } from './StorageSweep';
export type { IPageEvent, IWebView } from './types';
export { WebView } from './WebView';
