import { CONSTANTS } from '@/config/texts/constants';

import { beginEntry, changeEntry, type EntryChange, type IAddressEntry } from './addressEntry';
import { cleanText } from './cleanText';
import { judgeField } from './judgeField';
import type { FieldKey } from './useAddressForm';

test.each<[FieldKey, string, string | undefined]>([
  ['phoneNumber', '91 98765 43210', '9876543210'],
  ['phoneNumber', '+91 9876543210', '9876543210'],
  ['phoneNumber', '+1-9876543210', '9876543210'],
  ['phoneNumber', '+91 98765 43210', undefined],
  ['phoneNumber', '+91 98765432101', undefined],
  ['phoneNumber', '91 987 654 3210', undefined],
  ['phoneNumber', '9876 5432 1099', '9876543210'],
  ['phoneNumber', '+', undefined],
  ['pincode', ' 56a0', '560'],
  ['fullName', 'Anne-Marie 🙂', 'AnneMarie '],
  ['email', 'front.desk@my-clinic.in🙂', 'front.desk@my-clinic.in'],
])('%s takes "%s" as %j', (key, text, cleaned) => {
  expect(cleanText(key, text)).toBe(cleaned);
});

const type = (key: FieldKey, text: string): EntryChange => ({ type: 'typed', key, text });
const answer = (pincode: string, city = '', state = ''): EntryChange => ({
  type: 'lookedUp',
  details: { pincode, city, state, deliveryMessage: 'Soon' },
});
const pick = (name: string): EntryChange => ({ type: 'statePicked', name });
const focus = (key: FieldKey): EntryChange => ({ type: 'focused', key });
const closed: EntryChange = { type: 'inputClosed' };

const NEW = beginEntry({});
const SAVED = beginEntry({ fullName: 'Dr. Rao', pincode: '411001', city: 'Camp', state: 'Goa' }, { isEdit: true });
const PUNE = answer('411001', 'Pune', 'Maharashtra');
const IN_PUNE = [type('pincode', '411001'), PUNE];

test.each<[string, IAddressEntry, EntryChange[], string]>([
  ['a lookup fills both', NEW, IN_PUNE, 'Pune, Maharashtra'],
  ['a late answer is dropped', NEW, [type('pincode', '411001'), type('pincode', '560001'), PUNE], ', '],
  ['another pincode loses the town', NEW, [...IN_PUNE, type('pincode', '799001'), answer('799001')], ', '],
  ['but not a typed one', NEW, [...IN_PUNE, type('city', 'Agartala'), type('pincode', '799001')], 'Agartala, '],
  ['a pick comes back', NEW, [pick('Goa'), ...IN_PUNE, type('pincode', '799001'), answer('799001')], ', Goa'],
  ['a pick counts again', NEW, [pick('Goa'), ...IN_PUNE, pick('Goa')], 'Pune, Goa'],
  ['a saved town stays', SAVED, [PUNE], 'Camp, Goa'],
  ['until the pincode is typed', SAVED, IN_PUNE, 'Pune, Maharashtra'],
  ['it goes at once with its pincode', SAVED, [PUNE, type('pincode', '682036')], ', '],
])('city and state: %s', (_, start, changes, place) => {
  const { city, state } = changes.reduce(changeEntry, start).fields;
  expect(`${city.text}, ${state.text}`).toBe(place);
});

const allStates = [{ name: 'Tamil Nadu' }, { name: 'Jammu & Kashmir' }];
const UNNAMED = [type('pincode', '799001'), answer('799001')];

test.each<[FieldKey, IAddressEntry, EntryChange[], boolean, string]>([
  ['fullName', NEW, [], false, ''],
  ['fullName', NEW, [focus('fullName'), closed], false, 'Label is required.'],
  ['fullName', NEW, [focus('fullName'), closed, focus('address')], false, 'Label is required.'],
  ['fullName', NEW, [focus('fullName'), { type: 'left', key: 'fullName' }, focus('address'), closed], false, ''],
  ['fullName', NEW, [focus('fullName'), closed, type('fullName', ''), focus('address')], false, ''],
  ['fullName', SAVED, [type('fullName', ''), focus('address')], false, 'Label is required.'],
  ['fullName', NEW, [type('fullName', 'R2')], false, ''],
  ['fullName', NEW, [type('fullName', 'R2'), closed], false, 'Name can only have letters & spaces'],
  ['fullName', SAVED, [], true, ''],
  ['email', SAVED, [], false, 'Label is required.'],
  ['state', NEW, [type('state', ' tamil   NADU '), closed], true, ''],
  ['state', NEW, [type('state', 'Tamil'), closed], false, 'Invalid input. Please select a state from the dropdown'],
  ['state', NEW, [pick('Jammu & Kashmir')], true, ''],
  ['state', NEW, [focus('state')], false, ''],
  ['state', NEW, [focus('state'), closed, focus('state')], false, 'Label is required.'],
  ['state', NEW, UNNAMED, false, 'Please select the State from the list'],
  ['city', NEW, UNNAMED, false, 'Please enter the City'],
])('what %s says (%#)', (id, start, changes, isValid, errorMessage) => {
  const entry = changes.reduce(changeEntry, start);
  const verdict = judgeField({ id, isRequired: true, placeHolder: 'Label' }, entry, { allStates, texts: CONSTANTS });
  expect(verdict).toEqual({ isValid, errorMessage });
});

test('without the list of states any may be typed', () => {
  const entry = [type('state', 'Jammu & Kashmir'), closed].reduce(changeEntry, NEW);
  const verdict = judgeField({ id: 'state', isRequired: true }, entry, { allStates: [], texts: CONSTANTS });
  expect(verdict).toEqual({ isValid: true, errorMessage: '' });
});

test('a field that is not required may stay empty', () => {
  const field = { id: 'phoneNumber', isRequired: false, placeHolder: 'Phone Number' } as const;
  expect(judgeField(field, SAVED, { allStates, texts: CONSTANTS })).toEqual({ isValid: true, errorMessage: '' });
});
