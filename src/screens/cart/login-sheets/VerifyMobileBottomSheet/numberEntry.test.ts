import { DIGITS_PATTERN, PHONE_PATTERN } from '@/utils/loginPatterns';

import { afterLeaving, afterTyping, NO_NUMBER } from './numberEntry';

const PATTERNS = { mobileNumberPattern: PHONE_PATTERN, numberWithCharactersPattern: DIGITS_PATTERN };
const typed = (texts: string[]) => texts.reduce((entry, text) => afterTyping(entry, text, PATTERNS), NO_NUMBER);

test.each([
  [[' +91 9876543210 '], '9876543210', '', false],
  [['98765 43210'], '9876543210', '', false],
  [['987', '+91 98765 43210'], '987', '', true],
  [['987', '98765-43210'], '987', '', true],
  [['98 76 5'], '9876 5', 'Enter valid phone number', true],
  [['9876543210', '98765432101'], '9876543210', '', false],
  [['9876543210', '987654321'], '987654321', '', false],
  [['987'], '987', '', true],
  [['98a'], '98a', 'Enter valid phone number', true],
  [['9876543210', '1876543210'], '1876543210', 'Please enter a valid Phone number', true],
])('typing %j', (texts, phoneNumber, errorMessage, isSubmitDisabled) => {
  expect(typed(texts)).toEqual({ phoneNumber, errorMessage, isSubmitDisabled });
});

test('leaving the field objects to a short number, but not to none', () => {
  expect(afterLeaving(typed(['987'])).errorMessage).toBe('Enter 10 digit Phone number');
  expect(afterLeaving(NO_NUMBER).errorMessage).toBe('');
});
