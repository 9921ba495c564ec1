import { ScrollView, StyleSheet } from 'react-native';

import { getBuildNumber, getBundleId, getPlatformName, getSystemVersion, getVersion } from '@/platform/device';
import { WebView } from '@/platform/web-view';

import type { IWebPageBridge } from './useWebPage';
import type { WebPageParams } from './webPageParams';
import { WithOwnStorage } from './WithOwnStorage';

/** Our pages tell the app by it. */
function userAgent(): string {
  const browser =
    getPlatformName() === 'android'
      ? 'Chrome/18.0.1025.133 Mobile Safari/535.19'
      : 'AppleWebKit/602.1.50 (KHTML, like Gecko) CriOS/56.0.2924.75';
  return `${browser} ${getBundleId()} ${getPlatformName()} ${getVersion()}/${getBuildNumber()}`;
}

/** A page in the background is dropped, and loads anew when its screen comes back. */
export function RenderWebView({ params, state, actions }: IWebPageBridge & { params: WebPageParams }) {
  const { isFocused, visitor, webView, urlWithTokens, authTokens, runString } = state;
  if (!isFocused) return null;
  const holdsLogin = authTokens.jwt !== '';
  const headers = {
    tljwt: authTokens.jwt,
    tlrefreshtoken: authTokens.refreshToken,
    type: params.trackerCode,
    tlappversioncode: getBuildNumber(),
    tlappversion: getVersion(),
    tlosversion: getSystemVersion(),
    tlplatform: getPlatformName(),
  };
  return (
    <ScrollView automaticallyAdjustKeyboardInsets contentContainerStyle={styles.content}>
      {/* Other headers alone load nothing anew, and the last customer's page would stay. */}
      <WithOwnStorage key={`${visitor}-${holdsLogin}`}>
        <WebView
          ref={webView}
          source={{ uri: urlWithTokens, headers }}
          userAgent={userAgent()}
          injectedJavaScript={runString}
          cacheEnabled={params.cachePersist}
          holdsLogin={holdsLogin}
          onLoadEnd={actions.handleLoadEnd}
          onMessage={actions.handleMessageFromWebView}
          onError={actions.handleError}
          onNavigationStateChange={({ canGoBack, url }) => {
            actions.setCanGoBack(canGoBack);
            actions.setComingPage(url);
          }}
        />
      </WithOwnStorage>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
