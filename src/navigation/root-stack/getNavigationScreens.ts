import { isPlainObject } from 'es-toolkit';

import type { IScreenConfig } from '@/config/appConfig';

type Screens = readonly IScreenConfig[];

/** An entry of the back end takes the place of the built-in one of that name, whole. A damaged list counts as none. */
export function getNavigationScreens(builtInList: Screens, serverList: Screens | undefined): Screens {
  if (!Array.isArray(serverList) || serverList.some((screen) => !isPlainObject(screen))) return builtInList;
  return [...new Map([...builtInList, ...serverList].map((screen) => [screen.name, screen])).values()];
}
