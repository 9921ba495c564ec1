import { withTimeout } from 'es-toolkit';
import {
  Contact,
  ContactField,
  type ContactsPermissionResponse,
  getPermissionsAsync,
  requestPermissionsAsync,
} from 'expo-contacts';
import { Platform } from 'react-native';

import type { ContactsPermission, IPhoneContact } from './types';

/** Milliseconds. Now and then a phone never answers, and the button that asked would stay busy. */
const PATIENCE = 15_000;

function permissionOf({ status, canAskAgain }: ContactsPermissionResponse): ContactsPermission {
  return status === 'denied' && !canAskAgain && Platform.OS === 'android' ? 'never_ask_again' : status;
}

export const getContactsPermission = async (): Promise<ContactsPermission> =>
  permissionOf(await withTimeout(getPermissionsAsync, PATIENCE));

/** Without a limit: the customer may take their time. */
export const requestContactsPermission = async (): Promise<ContactsPermission> =>
  permissionOf(await requestPermissionsAsync());

/** Only what the app has a use for leaves the phone book. */
export async function readContacts(): Promise<readonly IPhoneContact[]> {
  const contacts = await withTimeout(
    () => Contact.getAllDetails([ContactField.FULL_NAME, ContactField.GIVEN_NAME, ContactField.PHONES]),
    PATIENCE,
  );
  return contacts.map(({ id, fullName, givenName, phones }) => ({
    recordID: id,
    displayName: fullName ?? '',
    givenName: givenName ?? '',
    phoneNumbers: (phones ?? []).flatMap(({ number }) => (number ? [{ number }] : [])),
  }));
}
