import { readPhoneNumber } from '@/shared/onboarding/readPhoneNumber';

import { errorOnLeaving, errorOnSending, errorWhileTyping, isTooLong } from './phoneNumber';

const patterns = {
  mobileNumberPattern: String.raw`^(\+91)?(\+91 )?[6-9]\d{9}$`,
  numberWithCharactersPattern: '^[0-9]+$',
};

test.each([
  ['+91 98765 43210', '9876543210'],
  ['91 98765-43210', '9876543210'],
  ['09876543210', '9876543210'],
  [' 98765 43210 ', '9876543210'],
  ['9198765432', '9198765432'],
  ['98765', '98765'],
])('a phone fills in "%s"', (text, phoneNumber) => {
  expect(readPhoneNumber(text)).toBe(phoneNumber);
  expect(isTooLong(phoneNumber)).toBe(false);
});

test.each(['98765432101', '+1 98765 43210', '+91 98765 432101'])('"%s" is no number of ours', (text) => {
  expect(isTooLong(readPhoneNumber(text))).toBe(true);
});

const INVALID = 'Enter valid phone number';
const SHORT = 'Enter 10 digit Phone number';

test.each([
  ['', '', '', 'Phone Number cannot be empty'],
  ['98765', '', SHORT, INVALID],
  ['98a', INVALID, SHORT, INVALID],
  ['98765a3210', INVALID, '', INVALID],
  ['5876543210', INVALID, '', INVALID],
  ['9876543210', '', '', ''],
])('what is wrong with "%s": typing "%s", leaving "%s", sending "%s"', (phoneNumber, typing, leaving, sending) => {
  expect(errorWhileTyping(phoneNumber, patterns)).toBe(typing);
  expect(errorOnLeaving(phoneNumber)).toBe(leaving);
  expect(errorOnSending(phoneNumber, patterns)).toBe(sending);
});
