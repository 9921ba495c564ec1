export { hasHealthStore, useHealthSetup } from './healthSetup';
export { HealthSyncGate } from './HealthSyncGate';
export { healthService } from './standIn';
export type { HealthScope } from './types';
