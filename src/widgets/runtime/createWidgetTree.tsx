import { noop } from 'es-toolkit';
import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';

import { textOf } from '@/lumo/src/utils/serverData';

import type { IWidgetNode, PageActions, PageContext } from '../types';
import { getMappedWidget } from '../widgetTable';
import { ScreenContext } from './ScreenContext';
import { showsUnknownTypes, UnknownWidget } from './UnknownWidget';
import { WidgetErrorBoundary } from './WidgetErrorBoundary';

type Fields = Readonly<Record<string, unknown>>;

const fill = (names: readonly string[], values: Fields, missing: unknown): Fields =>
  Object.fromEntries(names.map((name) => [name, values[name] ?? missing]));

/**
 * Builds a view of widgets once, with the actions and values of now. A widget gets all that it declares: an action that
 * does nothing, or null, for what the page lacks.
 */
export function createWidgetTree(
  nodes: readonly (IWidgetNode | null)[],
  actions: PageActions = {},
  context: PageContext = {},
): ComponentType {
  const buildWidget = (node: IWidgetNode | null): ReactNode => {
    const view = getMappedWidget(node);
    if (!view) return showsUnknownTypes() ? <UnknownWidget type={node?.type} /> : <View />;
    const { props, widgets } = node?.data ?? {};
    const Inside = Array.isArray(widgets) && widgets.length > 0 ? createWidgetTree(widgets, actions, context) : null;
    // What a page sends is each view's own to check.
    const Widget = view as ComponentType<Fields>;
    return (
      <Widget
        dynamicState={view.mapAllContext ? context : fill(view.context ?? [], context, null)}
        {...props}
        actions={view.mapAllActions ? actions : fill(view.actions ?? [], actions, noop)}
      >
        {Inside ? <Inside /> : undefined}
      </Widget>
    );
  };
  const tree = nodes.map((node, position) => (
    <WidgetErrorBoundary key={position} widgetIdentifier={textOf(node?.identifier) || textOf(node?.type)}>
      {buildWidget(node)}
    </WidgetErrorBoundary>
  ));
  // Lists look here for what their cards declare.
  const page = { actions, context };
  return () => <ScreenContext value={page}>{tree}</ScreenContext>;
}
