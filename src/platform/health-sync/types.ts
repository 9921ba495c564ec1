import type { ReactNode } from 'react';

/** The app's account at the service. */
export interface IHealthSettings {
  environment?: 'production' | 'sandbox';
  clientUUID?: string;
  password?: string;
  enableLogs?: boolean;
}

export interface IHealthSyncGateProps {
  settings: IHealthSettings;
  /** Where the stand-in back end plays the service. */
  standInAddress: string;
  children: ReactNode;
}

export type HealthScope = 'steps' | 'all';

/** The kit of the health-data service (Rook). Its connection outlasts a run of the app. */
export interface IHealthService {
  /** From now on the phone's data goes into the record of this id, and into no other. */
  connect: (userId: string) => Promise<void>;
  connectedId: () => Promise<string | null>;
  /** Resolves to whether the customer has agreed, as far as their phone tells. */
  requestPermissions: (scope: HealthScope) => Promise<boolean>;
  /** Sends them to the service, and resolves to their number. */
  syncTodaySteps: () => Promise<number>;
  enableBackgroundSync: () => Promise<void>;
  disconnect: () => Promise<void>;
}
