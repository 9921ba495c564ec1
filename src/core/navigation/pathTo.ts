import type { To } from './routeActions';

type PathData = Readonly<Record<string, unknown>> & { path: string };

/** The data of "APP_NAV" and its like, where the app itself names the screen. */
export const pathTo: To<PathData> = (path, params?) => ({ ...params, path });
