import { type ComponentType, createElement, memo } from 'react';

import { lazyCode, useLazyCode } from '@/core/lazy';
import { useSteadyRecord } from '@/lumo/src/hooks';

import { pickActions, pickContext } from './runtime/pick';
import type { IWidgetNode, IWidgetView, PageActions, PageContext } from './types';
import { getWidget } from './widgetTable';

type Fields = Readonly<Record<string, unknown>>;

interface IOffer extends Fields {
  actions?: PageActions;
  dynamicState?: PageContext;
}

/**
 * A line of a widget table whose view is fetched when a page first shows it; until then it draws nothing.
 * `WALLET_CARD: lazyWidget(() => import('./WalletCard').then(({ WalletCard }) => WalletCard))`
 */
export function lazyWidget(load: () => Promise<IWidgetView>): () => IWidgetView {
  const view = lazyCode(load);
  function LazyWidget(offer: IOffer) {
    const { code } = useLazyCode(view);
    return code ? <LoadedWidget view={code} offer={offer} /> : null;
  }
  // Only its code can tell what the view takes of the page, so it is offered everything.
  const takingAll = Object.assign(LazyWidget, { mapAllActions: true, mapAllContext: true, code: view });
  return () => takingAll;
}

/** For a page that would jump if its widgets came one by one: its screen loads their code along. Never rejects. */
export async function loadWidgets(widgets: readonly Pick<IWidgetNode, 'type'>[] = []): Promise<void> {
  await Promise.all(widgets.map(async (node) => getWidget(node)?.code?.load()));
}

function LoadedWidget({ view, offer }: { view: IWidgetView; offer: IOffer }) {
  const { actions, dynamicState } = offer;
  const place = dynamicState?.index === undefined ? {} : { index: dynamicState.index };
  const ownActions = useSteadyRecord(pickActions(view, actions ?? {}));
  const ownState = useSteadyRecord({ ...place, ...pickContext(view, dynamicState ?? {}) });
  const props = useSteadyRecord({
    ...offer,
    // A list of that name is the back end's.
    ...(actions && !Array.isArray(actions) && { actions: ownActions }),
    ...(dynamicState && { dynamicState: ownState }),
  });
  return <DrawnWidget view={view} props={props} />;
}

/** Draws again only when the widget, or something that its view declares, has changed. */
const DrawnWidget = memo(function DrawnWidget({ view, props }: { view: IWidgetView; props: Fields }) {
  // What a page sends is each view's own to check.
  return createElement(view as ComponentType<Fields>, props);
});
