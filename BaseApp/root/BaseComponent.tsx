import { type ReactNode, useEffect } from 'react';

import { ThemeSetter } from '@/lumo/src/theme/ThemeSetter';
import { checkUpdate } from '@/platform/app-store/in-app-update';
import { hydrateUnknownUser, hydrateUser } from '@/session/user';
import { AppUtilitiesProvider } from '@/stores/app-utilities';
import { useIsAppInFront } from '@/utils/useIsAppInFront';

import { ActionsHooks } from './ActionsHooks';
import { ForceUpdateHoc } from './force-update';

const useInAppUpdateModule = (): void => useEffect(checkUpdate, []);

/** Asks who the customer is: at launch, and where that got no answer, when they come back to the app. */
function useCustomerRecord(): void {
  useEffect(() => void hydrateUser({ isInitialCall: true }), []);
  const isInFront = useIsAppInFront();
  useEffect(() => {
    if (isInFront) void hydrateUnknownUser();
  }, [isInFront]);
}

/** What screens, overlays and boot all stand on. */
export function BaseComponent({ children }: { children?: ReactNode }) {
  useInAppUpdateModule();
  useCustomerRecord();
  return (
    <AppUtilitiesProvider>
      <ActionsHooks>
        <ThemeSetter>
          <ForceUpdateHoc>{children}</ForceUpdateHoc>
        </ThemeSetter>
      </ActionsHooks>
    </AppUtilitiesProvider>
  );
}
