import { type ReactNode, useEffect } from 'react';

import { checkUpdate } from '@/platform/app-store/in-app-update';
import { hydrateUser } from '@/session/user';
import { AppUtilitiesProvider } from '@/stores/app-utilities';

import { ActionsHooks } from './ActionsHooks';
import { ForceUpdateHoc } from './force-update';

const useInAppUpdateModule = (): void => useEffect(checkUpdate, []);

/** What screens, overlays and boot all stand on. */
export function BaseComponent({ children }: { children?: ReactNode }) {
  useInAppUpdateModule();
  useEffect(() => void hydrateUser({ isInitialCall: true }), []);
  return (
    <AppUtilitiesProvider>
      <ActionsHooks>
        <ForceUpdateHoc>{children}</ForceUpdateHoc>
      </ActionsHooks>
    </AppUtilitiesProvider>
  );
}
