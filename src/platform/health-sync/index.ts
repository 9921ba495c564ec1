import type { ReactNode } from 'react';

/** Stand-in for the health-data service (Rook), whose kit wraps the app to read steps and sleep while it runs. */
export const HealthSyncGate = ({ children }: { children: ReactNode }): ReactNode => children;
