import { type ReactNode, useEffect } from 'react';

import { hasHealthStore, useHealthSetup } from './healthSetup';
import type { IHealthSyncGateProps } from './types';

/** Made-up steps must never reach a real record. */
const hasStandIn = () => process.env.EXPO_PUBLIC_ENV !== 'PRODUCTION' && !process.env.EXPO_PUBLIC_API_ORIGIN;

/** Configures the health-data service for the app inside it. Without the stand-in it never gets ready. */
export function HealthSyncGate({ settings, standInAddress, children }: IHealthSyncGateProps): ReactNode {
  useEffect(() => {
    const isReady = hasHealthStore() && hasStandIn();
    useHealthSetup.setState({ isConfigured: isReady, canRead: isReady, settings, standInAddress });
  }, [settings, standInAddress]);
  return children;
}
