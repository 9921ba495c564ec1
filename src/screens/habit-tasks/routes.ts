import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

export const routes: readonly IRoute[] = [
  {
    name: 'AssessmentQuestions',
    getComponent: lazyScreen(() =>
      import('./AssessmentQuestions').then(({ AssessmentQuestions }) => AssessmentQuestions),
    ),
    header: { title: 'Check-in', haveBackIcon: true },
  },
];
