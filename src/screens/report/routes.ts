import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';
import { loadWidgets } from '@/widgets/lazyWidget';

import { reportWidgets } from './widgets';

export const routes: readonly IRoute[] = [
  {
    name: 'SelfAssessmentReport',
    getComponent: lazyScreen(async () => {
      const [{ ReportPage }] = await Promise.all([import('./page'), loadWidgets(reportWidgets)]);
      return ReportPage;
    }),
    header: { title: 'Your Report', haveBackIcon: true },
  },
];
