export { type IReminderClick, ReminderText } from './ReminderText';
export { reminderRow } from './shape';
