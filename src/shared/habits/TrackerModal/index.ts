export { type ITrackerModalProps, trackerModal } from './shape';
export { TrackerModal } from './TrackerModal';
export type { IReminderChoice, ITrackerModalActions } from './types';
