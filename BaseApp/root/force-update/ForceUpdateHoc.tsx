import type { ReactNode } from 'react';

import { useAppConfig } from '@/config/appConfig';

import { ForceUpdateScreen } from './ForceUpdate';

/** A version that may no longer be used shows nothing but the way to a newer one. */
export function ForceUpdateHoc({ children }: { children?: ReactNode }) {
  const isForced = useAppConfig()?.forceUpdate?.shouldForceUpdate === true;
  return isForced ? <ForceUpdateScreen /> : children;
}
