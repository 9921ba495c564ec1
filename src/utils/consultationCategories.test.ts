import {
  convertToCategory,
  getActualCategory,
  getCategory,
  getCategoryForCart,
  getCategoryFromAppointmentCategory,
  getFirstCategory,
} from './consultationCategories';

test.each([
  ['HAIR', 'is_hc'],
  ['NUTRITION', 'weight'],
  ['uti', 'body-care'],
  ['bodycare', 'body-care'],
  ['Hair', 'Hair'],
  ['', 'is_hc'],
  [undefined, 'is_hc'],
])('a customer who chose %s consults in %s', (name, code) => expect(getCategory(name)).toBe(code));

test.each([
  ['skin', 'skin', 'SKIN', 'Skin'],
  ['is_hc', 'hair', 'HAIR', 'Hair'],
  ['is_sh', 'performance', 'PERFORMANCE', 'Performance'],
  ['pcos', 'pcos', 'PCOS', 'pcos'],
  ['body-care', 'body-care', 'BODY_CARE', 'body-care'],
  ['general', 'general', 'GENERAL', 'general'],
])('%s has a name for each use, and the way back', (code, name, cartName, title) => {
  expect([getActualCategory(code), getCategoryForCart(code), convertToCategory(code)]).toEqual([name, cartName, title]);
  expect(getCategory(cartName)).toBe(code);
});

test.each(['nutrition', 'body_care', '', undefined])('a code that no doctor serves counts as hair: %s', (code) => {
  expect([getActualCategory(code), getCategoryForCart(code), convertToCategory(code)]).toEqual([
    'hair',
    'HAIR',
    'Hair',
  ]);
});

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
