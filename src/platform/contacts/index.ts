export { getContactsPermission, readContacts, requestContactsPermission } from './contacts';
export type { ContactsPermission, IPhoneContact } from './types';
