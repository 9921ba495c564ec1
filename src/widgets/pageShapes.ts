import { anyRecord, anything, flag, list, openRecord, record, type Shape, table, text } from '@/core/shape';
import { section } from '@/lumo/src/components/common/Section';

import type { IWidgetEntry, IWidgetNode } from './types';

/** A widget in a page's answer. Its `props` are left to the shape of its view. */
export const widgetNode: Shape<IWidgetNode> = openRecord({
  type: text,
  identifier: text,
  widgetIdentifier: text,
  id: text,
  isLazyLoad: flag,
  supportGenericLazyLoadLoader: flag,
  focusNudgeFlowName: text,
  data: openRecord({ props: anyRecord, widgets: list((inner) => widgetNode(inner)) }),
});

const widgetEntry = openRecord({ data: anything, sectionData: section });
/** Null hides the widget, so it isn't absent here. */
const entryOrNull: Shape<IWidgetEntry | null> = (input) => (input === null ? null : widgetEntry(input));

/** A page that keeps its widgets' data apart. */
export const widgetsPage = record({ widgets: list(widgetNode), widgetData: table(entryOrNull) });
