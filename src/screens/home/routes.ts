import type { IRoute } from '@/navigation/routeTable';

import { HomeFeed } from './HomeFeed';

export const routes: readonly IRoute[] = [{ name: 'Home', place: 'tab', getComponent: () => HomeFeed }];
