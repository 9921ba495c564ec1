import { type Sent, text } from '@/core/shape';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

declare module '@/core/navigation/routeParams' {
  interface IRouteParams {
    AssessmentQuestions: Sent<typeof import('./AssessmentQuestions/AssessmentQuestions').params>;
  }
}

export const routes: readonly IRoute[] = [
  {
    name: 'AssessmentQuestions',
    links: { type: text, taskId: text },
    identity: ['type', 'taskId'],
    needsLogin: true,
    getComponent: lazyScreen(() =>
      import('./AssessmentQuestions').then(({ AssessmentQuestions }) => AssessmentQuestions),
    ),
    header: { title: 'Check-in', haveBackIcon: true },
  },
];
