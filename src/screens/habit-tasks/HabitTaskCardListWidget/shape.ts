import { anyRecord, record } from '@/core/shape';
import { widgetHeader, widgetLayout } from '@/widgets/frames/WidgetLayout';

export const habitTaskCardListWidget = record({
  header: widgetHeader,
  layout: widgetLayout,
  /** The list's properties, which it reads itself. */
  data: anyRecord,
});
