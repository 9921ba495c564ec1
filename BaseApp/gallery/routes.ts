import type { IRoute } from '@/navigation/routeTable';

import { Gallery } from './Gallery';

/** Only builds for developers and checks have the gallery. */
export const routes: readonly IRoute[] = process.env.EXPO_PUBLIC_GALLERY
  ? [{ name: 'Gallery', getComponent: () => Gallery, otherOptions: { headerShown: false } }]
  : [];
