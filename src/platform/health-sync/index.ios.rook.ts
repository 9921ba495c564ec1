export { hasHealthStore, useHealthSetup } from './healthSetup';
export { healthService, HealthSyncGate } from './rookKit';
export type { HealthScope } from './types';
