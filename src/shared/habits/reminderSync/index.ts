export { noteSavedReminder, syncAtNextVisit, syncReminders, syncRemindersOnceADay } from './reminderSync';
