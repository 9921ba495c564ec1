import { StyleSheet, View } from 'react-native';

import CartAppShell from '@/lumo/src/components/common/CartAppShell';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { RenderWebView } from './RenderWebView';
import { useWebPage } from './useWebPage';
import { readWebPageParams } from './webPageParams';

/** A web page inside another view, as high as it asks to be. */
export function WebComponent({ params: sent }: { params?: object }) {
  const styles = useThemedStyleSheet(generateStyles);
  const params = readWebPageParams(sent);
  const { state, actions } = useWebPage(params);
  const frame = [styles.frame, { height: state.webViewHeight ?? params.height }];
  return (
    <View nativeID={(state.isTokenFetched && params.nativeId) || undefined} style={frame}>
      {state.isTokenFetched ? <RenderWebView params={params} state={state} actions={actions} /> : <CartAppShell />}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE } }: ITheme) =>
  StyleSheet.create({
    frame: {
      // A page may ask for more than a sheet has.
      flexShrink: 1,
      marginTop: SIZE[1],
      marginHorizontal: SIZE[1],
      borderRadius: BORDER_RADIUS[2],
      overflow: 'hidden',
    },
  });
