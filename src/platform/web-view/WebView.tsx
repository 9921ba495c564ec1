import type { Ref } from 'react';
import { Platform } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';

import type { IWebViewProps } from './types';

/** Fills its parent. */
export function WebView({ ref, holdsLogin, ...props }: IWebViewProps) {
  return (
    <NativeWebView<object>
      {...props}
      ref={ref as Ref<NativeWebView<object>>}
      testID="webView"
      incognito={holdsLogin && Platform.OS === 'ios'}
      javaScriptEnabled
      nestedScrollEnabled
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback={Platform.OS === 'ios'}
      allowsFullscreenVideo
    />
  );
}
