import { hasStandIns } from '../stand-in';
import type { ContactsPermission, IPhoneContact } from './types';

/**
 * The given name is the display name up to its first space: "Arjun Menon" gives "Arjun".
 */
const contact = (recordID: string, displayName: string, ...numbers: string[]): IPhoneContact => ({
  recordID,
  displayName,
  givenName: displayName.replace(/ .*/, ''),
  phoneNumbers: numbers.map((number) => ({ number })),
});

/**
 * Includes the awkward cases: two numbers, none at all, differing notations, and an empty
 * displayName beside a givenName that is still "Priya".
 */
const PEOPLE: readonly IPhoneContact[] = [
  contact('1', 'Arjun Menon', '+91 90000 00011'),
  contact('2', 'Farah Khan', '090000-00012', '+91 90000 00099'),
  contact('3', 'Kavita Iyer', '+91 90000 00013'),
  contact('4', 'Landlord (old flat)'),
  { ...contact('5', 'Priya', '90000 00014'), displayName: '' },
  contact('6', 'Rohan Deshpande', '+91 90000 00015'),
  contact('7', 'Sunita Verma', '+91 90000 00016'),
  contact('8', 'Vikram Sethi', '+91 90000 00017'),
];

/** A browser has no phone book. Invented people stand in for one, unless the app talks to the real back end. */
export async function requestContactsPermission(): Promise<ContactsPermission> {
  if (!hasStandIns()) throw new Error('Platform not supported yet');
  return 'granted';
}

export const getContactsPermission = requestContactsPermission;

export const readContacts = async (): Promise<readonly IPhoneContact[]> => PEOPLE;
