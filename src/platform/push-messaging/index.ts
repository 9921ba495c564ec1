export { pushMessaging } from './pushMessaging';
export type { IPushMessaging } from './types';
