/*
 * Pins down the rules for amounts: the total with bonus, the maximum, the checks with their
 * messages, and the amount that leaves the screen. It also holds calculateBonus against the
 * backend's own topUp, so the two can't drift apart unnoticed.
 */
import { BONUS_TIERS, LARGEST_TOP_UP, topUp } from '../../../backend/data/offers.ts';
import { acceptAmount, calculateBonus, type IBonusTier, maximumAmount } from './amountRules';
import { payAction } from './top-up/topUpEvents';

const percent = (lowerLimit: number, upperLimit: number, bonusValue: number) => ({
  lowerLimit,
  upperLimit,
  bonusType: 'PERCENT',
  bonusValue,
});
/**
 * The first tier has no bonusType and is therefore flat. 980 becomes 1030, which falls into the
 * second tier, whose 10 percent adds 103: 1133 in total.
 */
const FLAT_FIRST = [{ lowerLimit: 1, upperLimit: 999, bonusValue: 50 }, percent(1000, 10_000, 10)];

// A percentage is rounded up, even for a floating-point remainder: 7 percent of 100 comes out just
// above 7, counts as 8 and gives 108. In the last row the lower limit 0 counts as missing, so the
// 2 percent tier also takes 5000 and ends the search.
test.each<[string, readonly (IBonusTier | undefined)[], number, number]>([
  ['with a tier that is absent', [undefined, percent(1000, 10_000, 10)], 5000, 5500],
  ['below all tiers', BONUS_TIERS, 999, 999],
  ['at a lower limit', BONUS_TIERS, 1000, 1050],
  ['at an upper limit, rounded up', BONUS_TIERS, 4999, 5249],
  ['where the division leaves a hair too much', [percent(1, 1000, 7)], 100, 108],
  ['with a flat bonus', FLAT_FIRST, 500, 550],
  ['with a flat bonus that reaches the next tier', FLAT_FIRST, 980, 1133],
  ['with a tier that lacks a limit', [percent(0, 999, 2), percent(1000, 10_000, 10)], 5000, 5100],
])('the total %s', (_, tiers, amount, total) => expect(calculateBonus(amount, tiers)).toBe(total));

// Collects the amounts that differ instead of stopping at the first, so a failure lists them all.
test('the stand-in credits what the screens promise, for every amount', () => {
  const amounts = Array.from({ length: LARGEST_TOP_UP }, (_, index) => index + 1);
  expect(amounts.filter((amount) => calculateBonus(amount, BONUS_TIERS) !== amount + topUp(amount).bonus)).toEqual([]);
});

// In the second case the last tier has no limit. The 500 of the tier before it is not used.
test("the maximum is the last tier's, else the usual one", () => {
  expect([[percent(1, 500, 1)], [percent(1, 500, 1), {}], []].map((tiers) => maximumAmount(tiers))).toEqual([
    500, 10_000, 10_000,
  ]);
});

test.each([
  ['', 0, 'earlier'],
  ['00', 0, 'earlier'],
  ['-5', 0, 'earlier'],
  ['12a', 0, 'Entered amount should only contain digits'],
  ['10001', 0, 'Entered amount should be less than or equals to 10000'],
  ['10000', 11_000, ''],
])('"%s" is worth %d and leaves the message "%s"', (amount, total, errorText) => {
  // The flag starts as the opposite of what is expected, so the test passes only if the setter has
  // been called. The text "earlier" shows in the same way which refusals leave the message alone.
  const field = { errorText: 'earlier', isDisabled: total > 0 };
  const credited = acceptAmount(amount, {
    tiers: BONUS_TIERS,
    setErrorText: (text) => void (field.errorText = text),
    setIsDisabled: (isDisabled) => void (field.isDisabled = isDisabled),
  });
  expect({ credited, ...field }).toEqual({ credited: total, errorText, isDisabled: total === 0 });
});

// The entered amount replaces the "1" of the event, and the path stays. Zeros alone, or an event
// without content, give no action.
test('an amount leaves the screen without its leading zeros, or not at all', () => {
  const event = { event: 'APP_NAV', props: { path: 'WalletPayments', amount: '1' } };
  expect(payAction(event, '0500')?.data).toEqual({ path: 'WalletPayments', amount: '500' });
  expect([payAction(event, '000'), payAction({}, '500')]).toEqual([undefined, undefined]);
});
