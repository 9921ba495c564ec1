export { getUserContacts, type IContactsResult } from './getUserContacts';
export {
  filterNoNumberContacts,
  type ISyncedContact,
  transformContact,
  transformContacts,
  withDigitsOnly,
} from './transformContacts';
