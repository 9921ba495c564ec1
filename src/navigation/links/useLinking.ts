import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { Platform } from 'react-native';

import { LINK_PREFIXES } from './prefixes';

/** The app resolves links by rules of its own, so the navigation container maps none to a screen. */
const linkConfig: LinkingOptions<ParamListBase> = {
  prefixes: [...LINK_PREFIXES],
  config: { screens: {} },
  // A browser's address bar would else show the parameters of each screen, tokens and phone numbers among them.
  ...(Platform.OS === 'web' && { getPathFromState: () => globalThis.location.pathname + globalThis.location.search }),
};

export const useLinking = (): { linkConfig: LinkingOptions<ParamListBase> } => ({ linkConfig });
