/*
 * Exports an empty widget table, so it contributes no widgets.
 */
import type { IWidgetTable } from '@/widgets/widgetTable';

export const widgets: IWidgetTable = {};
