import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { amount, orElse, record } from '@/core/shape';
import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { mappedSizesInNumber, useTheme } from '@/lumo/src/theme';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { RenderWebView } from './RenderWebView';
import { type IWebPageBridge, useWebPage } from './useWebPage';
import { DEFAULT_PARAMS, webPageParams, type WebPageParams } from './webPageParams';

const inlineWebview = record({
  params: orElse(webPageParams, DEFAULT_PARAMS),
  config: record({
    /** The card's height over the window's width. */
    aspectRatio: amount,
    marginTop: amount,
    marginBottom: amount,
    marginHorizontal: amount,
  }),
});

/** A web page as a card among other widgets. */
export const InlineWebview = behindShape(inlineWebview, InlineWebviewView);

function useInlineWebview(params: WebPageParams): IWebPageBridge & { webViewLoading: boolean } {
  const { state, actions } = useWebPage(params);
  const [webViewLoading, setWebViewLoading] = useState(true);
  const thenShow =
    <Event,>(handle: (event: Event) => void) =>
    (event: Event) => {
      handle(event);
      setWebViewLoading(false);
    };
  return {
    webViewLoading,
    state,
    actions: { ...actions, handleLoadEnd: thenShow(actions.handleLoadEnd), handleError: thenShow(actions.handleError) },
  };
}

const margin = (size = 8) => mappedSizesInNumber(size);

function InlineWebviewView({ params, config }: WidgetProps<typeof inlineWebview>) {
  const { BORDER_RADIUS, SIZE } = useTheme().DLS;
  const { webViewLoading, state, actions } = useInlineWebview(params);
  const height = useWindowDimensions().width * (config?.aspectRatio ?? 1);
  const margins = {
    marginTop: margin(config?.marginTop),
    marginBottom: margin(config?.marginBottom),
    marginHorizontal: margin(config?.marginHorizontal),
  };
  return (
    <View testID="inlineWebview" style={{ ...margins, height, borderRadius: BORDER_RADIUS[3], overflow: 'hidden' }}>
      {webViewLoading && (
        <SkeletonBone height={height - SIZE[1]} style={{ ...margins, borderRadius: BORDER_RADIUS[2] }} />
      )}
      <RenderWebView params={params} state={state} actions={actions} />
    </View>
  );
}
