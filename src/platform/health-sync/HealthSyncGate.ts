import { type ReactNode, useEffect } from 'react';

import { hasStandIns } from '../stand-in';
import { hasHealthStore, useHealthSetup } from './healthSetup';
import type { IHealthSyncGateProps } from './types';

/** Configures the health-data service for the app inside it. Without the stand-in it never gets ready. */
export function HealthSyncGate({ settings, standInAddress, children }: IHealthSyncGateProps): ReactNode {
  useEffect(() => {
    const isReady = hasHealthStore() && hasStandIns();
    useHealthSetup.setState({ isConfigured: isReady, canRead: isReady, settings, standInAddress });
  }, [settings, standInAddress]);
  return children;
}
