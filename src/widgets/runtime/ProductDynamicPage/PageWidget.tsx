import { type ComponentType, memo } from 'react';

import { textOf } from '@/lumo/src/utils/serverData';

import type { IWidgetContainerProps, IWidgetEntry, IWidgetNode } from '../../types';
import { getWidget, type IWidgetTable } from '../../widgetTable';
import { showsUnknownTypes, UnknownWidget } from '../UnknownWidget';
import { WidgetErrorBoundary } from '../WidgetErrorBoundary';
import { LazyLoadSkelton } from './LazyLoadSkelton';

interface IPageWidgetProps {
  node: IWidgetNode | null;
  /** Null hides the widget. */
  entry?: IWidgetEntry | null;
  index: number;
  page: IWidgetContainerProps['page'];
  pageWidgets?: IWidgetTable;
}

/** Draws again only when the widget itself has changed. What else it takes of the page is in the screen context. */
export const PageWidget = memo(function PageWidget({ node, entry, index, page, pageWidgets }: IPageWidgetProps) {
  if (!node) return null;
  if (node.isLazyLoad && node.supportGenericLazyLoadLoader) return <LazyLoadSkelton />;
  const view = getWidget(node, pageWidgets);
  if (!view) return showsUnknownTypes() ? <UnknownWidget type={node.type} /> : null;
  if (entry === null) return null;
  // What a page sends is each view's own to check.
  const Widget = view as ComponentType<IWidgetContainerProps>;
  return (
    <WidgetErrorBoundary drawnFrom={[node, entry]} widgetIdentifier={textOf(node.identifier) || textOf(node.type)}>
      <Widget index={index} widgetProps={node} widgetData={entry} page={page} />
    </WidgetErrorBoundary>
  );
});
