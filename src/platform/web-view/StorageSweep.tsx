import { StyleSheet } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';

import type { IStorageSweepProps } from './types';

const SWEEP = '<script>localStorage.clear()</script>';

/** Empties what the pages of a site have stored. Only one of them can, so this poses as one; nothing is fetched. */
export function StorageSweep({ origin, onDone }: IStorageSweepProps) {
  return (
    <NativeWebView<object>
      key={origin}
      testID="storageSweep"
      source={{ html: SWEEP, baseUrl: `${origin}/` }}
      containerStyle={styles.unseen}
      importantForAccessibility="no-hide-descendants"
      onLoadEnd={onDone}
    />
  );
}

const styles = StyleSheet.create({ unseen: { opacity: 0 } });
