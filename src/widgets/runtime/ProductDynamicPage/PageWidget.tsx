import { memo } from 'react';

import type { IWidgetContainerProps, IWidgetEntry, IWidgetNode } from '../../types';
import { getWidget, type IWidgetTable } from '../../widgetTable';
import { showsUnknownTypes, UnknownWidget } from '../UnknownWidget';
import { EntryWidget, LazyEntryWidget } from './EntryWidget';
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
  const widget = { node, entry, index, page };
  return view.code ? (
    <LazyEntryWidget key={node.type} code={view.code} {...widget} />
  ) : (
    <EntryWidget view={view} {...widget} />
  );
});
