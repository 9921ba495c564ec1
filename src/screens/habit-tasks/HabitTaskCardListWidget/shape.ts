import { anyRecord, callback, record, table } from '@/core/shape';
import { widgetHeader, widgetLayout } from '@/widgets/frames/WidgetLayout';

export const habitTaskCardListWidget = record({
  header: widgetHeader,
  layout: widgetLayout,
  /** The list's properties, which it reads itself. */
  data: anyRecord,
});

/** What `data` may hand the list in place of a page. */
export const ownOffer = record({ actions: table(callback()), dynamicState: anyRecord });
