import { type ComponentType, memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';

import type { IWidgetNode, IWidgetView, PageActions, PageContext } from '../types';
import { getMappedWidget } from '../widgetTable';
import { ScreenProvider, useScreenContext } from './ScreenContext';
import { showsUnknownTypes, UnknownWidget } from './UnknownWidget';
import { useDeclared } from './useDeclared';
import { WidgetErrorBoundary } from './WidgetErrorBoundary';

interface IWidgetMapProps {
  widgets?: readonly (IWidgetNode | null)[];
  /** Where on the page the widgets stand, or the one that they are inside of. A column has no such places. */
  index?: number;
  /** "PDP" tells the widgets inside these which section they belong to. */
  fromScreen?: string;
  /** The source name of the widget around these holds for them too. */
  fromChild?: string;
}

/** Draws widgets of a page, and the widgets inside them. The screen context has what the page offers them. */
export function WidgetMap({ widgets, index, fromScreen = '', fromChild = '' }: IWidgetMapProps) {
  const known = recordsOf(widgets).flatMap((node) => {
    const view = getMappedWidget(node);
    return view || showsUnknownTypes() ? [{ node, view }] : [];
  });
  return known.map(({ node, view }, position) => {
    const from = fromChild || textOf(node.data?.props?.from) || undefined;
    const place = { position, pageIndex: index, fromScreen, from };
    const widget = (
      <WidgetErrorBoundary
        key={position}
        drawnFrom={[node]}
        widgetIdentifier={textOf(node.identifier) || textOf(node.type)}
      >
        {view ? <PickingWidget view={view} node={node} {...place} /> : <UnknownWidget type={node.type} />}
      </WidgetErrorBoundary>
    );
    return fromScreen === 'PDP' ? <View key={position}>{widget}</View> : widget;
  });
}

interface IPlacedWidget {
  view: IWidgetView;
  node: IWidgetNode;
  /** Among its siblings. */
  position: number;
  pageIndex?: number;
  fromScreen: string;
  from?: string;
}

/** Takes of the page what the widget's view declares. */
function PickingWidget(widget: IPlacedWidget) {
  const { view, pageIndex } = widget;
  const declared = useDeclared(view, pageIndex === undefined ? {} : { index: pageIndex });
  return <DrawnWidget {...widget} {...declared} />;
}

interface IDrawnWidget extends IPlacedWidget {
  actions: PageActions;
  dynamicState: PageContext;
}

/** Draws again only when the widget, or something that its view declares, has changed. */
const DrawnWidget = memo(function DrawnWidget(widget: IDrawnWidget) {
  const { view, node, position, pageIndex, fromScreen, from, actions, dynamicState } = widget;
  // What a page sends is each view's own to check.
  const Widget = view as ComponentType<Readonly<Record<string, unknown>>>;
  const placeInColumn = fromScreen === 'PDP' ? position : undefined;
  return (
    <Widget
      index={pageIndex === undefined ? placeInColumn : position || pageIndex}
      dynamicState={dynamicState}
      actions={actions}
      from={from}
      {...node.data?.props}
    >
      {recordsOf(node.data?.widgets).length > 0 ? <InnerWidgets {...widget} /> : undefined}
    </Widget>
  );
});

/** They choose from all that the page offers, not only from what the widget around them takes. */
function InnerWidgets({ node, position, pageIndex, fromScreen, from }: IPlacedWidget) {
  const { props, widgets } = node.data ?? {};
  const inner = <WidgetMap widgets={widgets} index={pageIndex} fromChild={from} />;
  const framed = pageIndex === undefined ? <ColumnFrame>{inner}</ColumnFrame> : inner;
  if (fromScreen !== 'PDP') return framed;
  const sectionName = textOf(props?.from) || textOf(props?.title);
  return <WithinSection section={{ index: position, sectionName, fromScreen }}>{framed}</WithinSection>;
}

function ColumnFrame({ children }: { children: ReactNode }) {
  const { BACKGROUND } = useTheme().DLS.COLOR;
  return <View style={{ width: '100%', backgroundColor: BACKGROUND[200] }}>{children}</View>;
}

function WithinSection({ section, children }: { section: PageContext; children: ReactNode }) {
  const { actions, context } = useScreenContext();
  return <ScreenProvider value={{ actions, context: { ...context, ...section } }}>{children}</ScreenProvider>;
}
