import { noop } from 'es-toolkit';

import type * as Installed from './installed';

/**
 * Only builds for developers and checks have the gallery. An import would carry it into every build, and a build that
 * doesn't use it would still run it at start.
 */
const gallery: Pick<typeof Installed, 'routes' | 'widgets' | 'installTestBridge'> = process.env.EXPO_PUBLIC_GALLERY
  ? require('./installed')
  : { routes: [], widgets: {}, installTestBridge: noop };

export const { routes, widgets, installTestBridge } = gallery;
