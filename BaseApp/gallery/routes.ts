import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

export const routes: readonly IRoute[] = [
  {
    name: 'Gallery',
    getComponent: lazyScreen(() => import('./Gallery').then(({ Gallery }) => Gallery)),
    otherOptions: { headerShown: false },
  },
];
