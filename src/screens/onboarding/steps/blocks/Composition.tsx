/*
 * Turns a back-end description of several widgets into a scrolling list of views. `widgetsToDraw`
 * looks up each id of `widgetOrder` in `widgets` and finds its view in the table from
 * `StepViewsContext`. Each widget then gets its own data, its whole node and the callbacks passed
 * to the list, inside its own error boundary.
 */
import { isEmptyObject } from 'es-toolkit';
import { createContext, createElement, use } from 'react';
import { FlatList, type StyleProp, type ViewStyle } from 'react-native';

import { filledText, list, orElse, record, table } from '@/core/shape';
import { WidgetErrorBoundary } from '@/widgets/runtime';

import { type IStepCallbacks, type IStepViews, step, stepView, viewFor } from '../step';

export const composition = record({ widgetOrder: orElse(list(filledText), []), widgets: orElse(table(step), {}) });

/** The flow hands its table down, because the table holds the views that draw through it. */
export const StepViewsContext = createContext<IStepViews>({});

/**
 * Ids without a widget, widgets whose data is `{}` and types without a view are dropped silently.
 * The place is part of the key, so an id may appear twice: for `['a', 'b', 'a']` with `b` left
 * out, the keys are `a-0` and `a-2`.
 */
export function widgetsToDraw(data: unknown, views: IStepViews) {
  const { widgetOrder = [], widgets = {} } = composition(data) ?? {};
  return widgetOrder.flatMap((id, place) => {
    // Looks at own keys only, so that an id such as `constructor` doesn't find something
    // inherited.
    const node = Object.hasOwn(widgets, id) ? widgets[id] : undefined;
    const view = node && !isEmptyObject(node.data) && viewFor(node, views);
    return view ? [{ key: `${id}-${place}`, node, view }] : [];
  });
}

interface ICompositionProps extends IStepCallbacks {
  data: unknown;
  contentStyle?: StyleProp<ViewStyle>;
}

/** Widgets one below the other. One that fails hides only itself. */
export function CompositionWidgetWithActions({ data, contentStyle, ...callbacks }: ICompositionProps) {
  const widgets = widgetsToDraw(data, use(StepViewsContext));
  if (widgets.length === 0) return null;
  return (
    <FlatList
      data={widgets}
      initialNumToRender={3}
      maxToRenderPerBatch={5}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={contentStyle}
      renderItem={({ item: { node, view } }) => (
        <WidgetErrorBoundary widgetIdentifier={node.type}>
          {createElement(view, { ...callbacks, data: node.data, stepData: node })}
        </WidgetErrorBoundary>
      )}
    />
  );
}

/** Any of its widgets that completes moves the flow on. */
export const WidgetStaticScreenRender = stepView(composition, ({ data, onComplete, onSkip, flowId }) => (
  <CompositionWidgetWithActions data={data} onComplete={onComplete} onSkip={onSkip} flowId={flowId} />
));
