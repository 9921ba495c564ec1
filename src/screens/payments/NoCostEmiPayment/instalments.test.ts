/*
 * Runs banksOffered, fillCallout and matchEmiBank on plain tables of input and result, without
 * mounting the app.
 */
import { emiBank } from '../CreditAndDebitCard';
import { matchEmiBank } from '../CreditAndDebitCard/emiBanks';
import { banksOffered, fillCallout } from './instalments';

const HDFC = { label: 'HDFC Bank', value: 'HDFC' };
const SBI = { label: 'State Bank of India', value: 'SBI' };

// '2999.9' is cut to 2999 and so misses the usual minimum of 3000. An amount of 20,000 passes a
// maximum of 10,000 where a minimum is set, as the maximum isn't looked at then.
test.each([
  [{}, '2999.9', false],
  [{}, 3000, true],
  [{ minimumAmount: 5000, maximumAmount: 10_000 }, 20_000, true],
  [{ minimumAmount: 0, maximumAmount: 10_000 }, 20_000, false],
  [{ minimumAmount: '', maximumAmount: '10000' }, 10_000, true],
  [{ minimumAmount: 0 }, 1, true],
])('a bank with the limits %j lends %p: %p', (limits, amount, isOffered) => {
  expect(banksOffered([emiBank({ ...HDFC, ...limits })!], amount)).toHaveLength(Number(isOffered));
});

// 5000 over 0 months falls back to 3 months: 1666.67, rounded to 1667. Without an amount the
// division gives NaN, which becomes an empty text.
test.each([
  [1000, 6, '167 for 6, __AMOUNT__'],
  ['5000', 0, '1667 for 3, __AMOUNT__'],
  [undefined, 3, ' for 3, __AMOUNT__'],
])('%p over %p months reads %p', (amount, months, text) => {
  const callout = { calloutData: [{ text: '__AMOUNT__ for __MONTHS__, __AMOUNT__' }, { title: 'No text' }] };
  expect(fillCallout(callout, amount, months)?.calloutData).toEqual([{ text }, { title: 'No text' }]);
});

test.each([
  ['HDFC BANK LIMITED', false, true],
  ['State Bank of India', false, false],
  ['Bank of India', true, false],
  ['', false, true],
])('with HDFC chosen, a card of %p gets no instalments: %p, fits: %p', (issuer, noEmiForCard, matchProviderBank) => {
  expect(matchEmiBank(issuer, [HDFC, SBI], HDFC)).toEqual({ noEmiForCard, matchProviderBank });
});
