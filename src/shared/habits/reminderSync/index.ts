export { syncAtNextVisit, syncReminders, syncRemindersOnceADay } from './reminderSync';
