/*
 * Declares no routes, as the overlays are mounted and not navigated to.
 */
import type { IRoute } from '@/navigation/routeTable';

export const routes: readonly IRoute[] = [];
