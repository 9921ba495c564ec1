import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

export const routes: readonly IRoute[] = [
  {
    name: 'CommsHomePage',
    place: 'tab',
    getComponent: lazyScreen(() => import('./CommsHomePage').then(({ CommsHomePage }) => CommsHomePage)),
  },
  {
    name: 'QuestionsInterstitial',
    getComponent: lazyScreen(() =>
      import('./QuestionsInterstitial').then(({ QuestionsInterstitial }) => QuestionsInterstitial),
    ),
    otherOptions: { headerShown: false },
  },
  {
    name: 'RescheduleAppointmentInterstitial',
    getComponent: lazyScreen(() =>
      import('./reschedule/RescheduleInterstitial').then(({ RescheduleInterstitial }) => RescheduleInterstitial),
    ),
    otherOptions: { headerShown: false },
  },
];
