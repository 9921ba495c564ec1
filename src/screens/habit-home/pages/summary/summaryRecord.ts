import { converted, list, record, text } from '@/core/shape';
import { ctaAction } from '@/widgets/ctaAction';
import { widgetNode } from '@/widgets/pageShapes';

import { habitBanner } from '../../blocks/HabitBannerTop';
import { filled } from '../../page/pageRequests';
import { pageViewEvent } from '../../page/usePageViewEvent';
import { logButton } from '../LogButton/shape';

export const habitSummaryData = record({
  /** Of the top bar, which shows when there is no banner. */
  title: text,
  banner: converted(habitBanner, filled),
  summaryPage: list(widgetNode),
  /** The button under the widgets, and what its tap runs. */
  viewLogs: record({ ...logButton.fields, ...ctaAction.fields }),
  analyticsData: pageViewEvent,
});
