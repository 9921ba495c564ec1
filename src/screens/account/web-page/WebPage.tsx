import { getCurrentBrand } from '@/config/brand';
import CartAppShell from '@/lumo/src/components/common/CartAppShell';
import { ClearOfKeyboard } from '@/lumo/src/components/common/ClearOfKeyboard';
import Header from '@/navigation/header';
import type { IScreenProps } from '@/navigation/routeTable';

import { RenderWebView } from './RenderWebView';
import { useWebPage } from './useWebPage';
import { readWebPageParams } from './webPageParams';

export function WebPage({ route }: IScreenProps) {
  const params = readWebPageParams(route.params);
  const { state, actions } = useWebPage(params);
  if (!state.isTokenFetched) return <CartAppShell />;
  return (
    <>
      {params.showHeader && <Header brand={getCurrentBrand()} haveBackIcon onBackPress={actions.onWebViewBackPress} />}
      <ClearOfKeyboard>
        <RenderWebView params={params} state={state} actions={actions} />
      </ClearOfKeyboard>
    </>
  );
}
