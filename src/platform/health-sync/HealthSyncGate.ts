import { type ReactNode, useEffect } from 'react';
import { Platform } from 'react-native';
import { create } from 'zustand';

import type { IHealthSettings } from './types';

interface IHealthSetup {
  isConfigured: boolean;
  /** The kit's run-time values are set, so steps can be read. */
  canRead: boolean;
  settings?: IHealthSettings;
  standInAddress?: string;
}

export const useHealthSetup = create<IHealthSetup>(() => ({ isConfigured: false, canRead: false }));

/** The kit reads Apple Health alone. For the stand-in a browser counts as an iPhone. */
export const hasHealthStore = (): boolean => Platform.OS !== 'android';

/** Made-up steps must never reach a real record. */
const hasStandIn = () => process.env.EXPO_PUBLIC_ENV !== 'PRODUCTION' && !process.env.EXPO_PUBLIC_API_ORIGIN;

interface Props {
  settings: IHealthSettings;
  /** Where the stand-in back end plays the service. */
  standInAddress: string;
  children: ReactNode;
}

/** Configures the health-data service for the app inside it. Without the stand-in it never gets ready. */
export function HealthSyncGate({ settings, standInAddress, children }: Props): ReactNode {
  useEffect(() => {
    const isReady = hasHealthStore() && hasStandIn();
    useHealthSetup.setState({ isConfigured: isReady, canRead: isReady, settings, standInAddress });
  }, [settings, standInAddress]);
  return children;
}
