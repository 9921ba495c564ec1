import { checkCardNumberValid, checkExpiryDate, onCardNumberTextChange, onSetExpiryText } from './cardEntry';
import { findCardFault, type ICardFacts } from './findCardFault';

test.each([
  [onCardNumberTextChange, '41111', '4111 1'],
  [onCardNumberTextChange, '4111-1111', '4111 1111'],
  [onCardNumberTextChange, '4111 ', '4111'],
  [onCardNumberTextChange, '411 1111 1', '4111 1111'],
  [onSetExpiryText, '122', '12/2'],
  [onSetExpiryText, '1227', '12/27'],
  [onSetExpiryText, '12/', '12/'],
  [onSetExpiryText, '1/', '1'],
])('%p makes of %p %p', (format, typed, shown) => expect(format(typed)).toBe(shown));

test('in March 2026, dates that are over or are none are flagged', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 15) });
  const flagged = ['02/26', '12/25', '13/27', '00/27', '01/05', '1./2,'];
  expect(['03/26', '01/27', '12/99', '1/27', ...flagged].filter(checkExpiryDate)).toEqual(flagged);
  jest.useRealTimers();
});

test.each([
  ['5555 5555 5555 4444', true],
  ['3782 8224 6310 005', true],
  ['5555 5555 5555 4445', false],
  ['0000 0000 0000', true],
  ['0000 0000 000', false],
  ['0000 0000 0000 0000 0000', false],
  ['4111 1111 1111 111a', false],
])('the number %p is valid: %p', (number, isValid) => expect(checkCardNumberValid(number)).toBe(isValid));

const UNKNOWN = { cardProvider: '', cardProviderCountry: '' };

test.each<[Partial<ICardFacts>, string | undefined]>([
  [{}, undefined],
  [{ cardNumber: '4242 42', cardProviderCountry: 'NULL' }, 'unsupportedCardText'],
  [{ ...UNKNOWN, cardNumber: '9999 99' }, undefined],
  [{ ...UNKNOWN, cardNumber: '9999 999' }, 'unsupportedCardText'],
  [{ cardProvider: 'SODEXO' }, 'unsupportedCardText'],
  [{ paymentInfoKey: 'SODEXO' }, 'unsupportedCardText'],
  [{ paymentInfoKey: 'SODEXO', cardProvider: 'SODEXO' }, undefined],
  [{ noEmiForCard: true, matchProviderBank: false }, 'emiNotAvailableCard'],
  [{ matchProviderBank: false }, 'bankNotMatched'],
  [{ matchProviderBank: false, cardNumber: '' }, undefined],
])('an Indian Visa card but for %j has the fault %p', (facts, fault) => {
  expect(findCardFault({ cardNumber: '4111 111', cardProvider: 'VISA', cardProviderCountry: 'India', ...facts })).toBe(
    fault,
  );
});
