import { getCategoryFromAppointmentCategory, getFirstCategory } from './categories';

test.each([
  ['is_hc', 'hair'],
  ['unknown', 'unknown'],
  ['constructor', 'constructor'],
  [undefined, ''],
])('the appointment category of %s', (code, category) => {
  expect(getCategoryFromAppointmentCategory(code)).toBe(category);
});

test.each([
  ['Skin,is_hc', 'skin'],
  ['PCOS', 'pcos'],
  [',skin', ''],
  [undefined, ''],
])('the first category of %s', (text, category) => expect(getFirstCategory(text)).toBe(category));
