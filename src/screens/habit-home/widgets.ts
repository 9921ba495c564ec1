import { ProgressBar } from '@/shared/habits/ProgressBar';
import type { IWidgetTable } from '@/widgets/widgetTable';

export const widgets: IWidgetTable = {
  PROGRESS_ROW: () => ProgressBar,
};
