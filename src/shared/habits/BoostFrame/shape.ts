import { isEmptyObject } from 'es-toolkit';

import { amount, anyRecord, converted, filledText, flag, openRecord, record, type Shaped, text } from '@/core/shape';
import { widgetHeader, widgetLayout } from '@/widgets/frames/WidgetLayout';

/** An empty record leaves room for the widget's own. */
const filledRecord = converted(anyRecord, (fields) => (isEmptyObject(fields) ? undefined : fields));

export const boostWidget = record({
  /** Its other fields are options of the request. */
  config: openRecord({ identifier: text, url: text }),
  isLazy: flag,
  /** The card reads it through its own shape. */
  data: filledRecord,
});

export const boostWidgetData = record({ layout: widgetLayout, header: widgetHeader, data: filledRecord });

export type BoostWidgetData = Shaped<typeof boostWidgetData>;

export const skeletonSettings = record({ appShell: record({ aspectRatio: amount }) });

export const shownEvent = converted(filledRecord, record({ eventName: filledText, eventData: anyRecord }));
