import {
  Contact,
  ContactField,
  type ContactsPermissionResponse,
  getPermissionsAsync,
  requestPermissionsAsync,
} from 'expo-contacts';
import { Platform } from 'react-native';

import type { ContactsPermission, IPhoneContact } from './types';

function permissionOf({ status, canAskAgain }: ContactsPermissionResponse): ContactsPermission {
  return status === 'denied' && !canAskAgain && Platform.OS === 'android' ? 'never_ask_again' : status;
}

export const getContactsPermission = async (): Promise<ContactsPermission> => permissionOf(await getPermissionsAsync());

export const requestContactsPermission = async (): Promise<ContactsPermission> =>
  permissionOf(await requestPermissionsAsync());

/** Only what the app has a use for leaves the phone book. */
export async function readContacts(): Promise<readonly IPhoneContact[]> {
  const contacts = await Contact.getAllDetails([ContactField.FULL_NAME, ContactField.GIVEN_NAME, ContactField.PHONES]);
  return contacts.map(({ id, fullName, givenName, phones }) => ({
    recordID: id,
    displayName: fullName ?? '',
    givenName: givenName ?? '',
    phoneNumbers: (phones ?? []).flatMap(({ number }) => (number ? [{ number }] : [])),
  }));
}
