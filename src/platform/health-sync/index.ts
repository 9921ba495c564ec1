export { hasHealthStore, HealthSyncGate, useHealthSetup } from './HealthSyncGate';
export { healthService } from './standIn';
export type { HealthScope } from './types';
