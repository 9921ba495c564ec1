import { pickBy } from 'es-toolkit';

import { loadWidgets } from '@/widgets/lazyWidget';
import type { IWidgetNode } from '@/widgets/types';
import { getPageWidgets } from '@/widgets/widgetTable';

/** Fetches the code of a page's widgets, so that they show together. Never rejects. */
export function loadWidgetsOf(widgets: readonly IWidgetNode[] = []): Promise<void> {
  const table = pickBy(getPageWidgets('PDPWidgetMap'), (_, type) => widgets.some((node) => node.type === type));
  return loadWidgets(table as ReturnType<typeof getPageWidgets>);
}
