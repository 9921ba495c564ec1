import type { IRoute } from '@/navigation/routeTable';

import { Gallery } from './Gallery';

export const routes: readonly IRoute[] = [
  { name: 'Gallery', getComponent: () => Gallery, otherOptions: { headerShown: false } },
];
