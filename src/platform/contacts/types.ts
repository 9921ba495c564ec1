export interface IPhoneContact {
  recordID: string;
  displayName: string;
  givenName: string;
  phoneNumbers: readonly { number: string }[];
}

/** Whether the app may read the phone book. iPhones say "denied" for good, Android "never_ask_again". */
export type ContactsPermission = 'undetermined' | 'granted' | 'denied' | 'never_ask_again';
