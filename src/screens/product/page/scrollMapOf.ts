import type { IWidgetNode } from '@/widgets/types';

/** Where the first widget of each type stands. */
export const scrollMapOf = (widgets: readonly IWidgetNode[] = []): Readonly<Record<string, number>> =>
  Object.fromEntries(widgets.map(({ type = '' }) => [type, widgets.findIndex((node) => node.type === type)]));
