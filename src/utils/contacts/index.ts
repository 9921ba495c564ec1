export { getUserContacts, type IContactsResult } from './getUserContacts';
export { type ISyncedContact, withDigitsOnly } from './transformContacts';
