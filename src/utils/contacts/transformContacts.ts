import type { IPhoneContact } from '@/platform/contacts';

/** What the back end learns of a contact. */
export interface ISyncedContact {
  id: string;
  displayName: string;
  phoneNumber: string;
}

export const filterNoNumberContacts = ({ phoneNumbers }: IPhoneContact): boolean => phoneNumbers.length > 0;

export const transformContact = ({
  recordID,
  displayName,
  givenName,
  phoneNumbers,
}: IPhoneContact): ISyncedContact => ({
  id: recordID,
  displayName: displayName || givenName,
  phoneNumber: phoneNumbers[0]?.number ?? '',
});

export const transformContacts = (contacts: readonly IPhoneContact[]): ISyncedContact[] =>
  contacts.filter(filterNoNumberContacts).map(transformContact);

export const withDigitsOnly = (contacts: readonly ISyncedContact[]): ISyncedContact[] =>
  contacts.map((contact) => ({ ...contact, phoneNumber: contact.phoneNumber.replace(/\D/g, '') }));
