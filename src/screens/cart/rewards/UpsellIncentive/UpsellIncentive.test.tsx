/*
 * Checks the milestone arithmetic on its own first, then the rendered block: when it stays empty,
 * and how a refused coupon is shown, times out and recovers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { type IUpsellIncentiveProps, UpsellIncentive } from '.';
import { injectDynamicValuesInHTML, standingAmong } from './milestones';

/**
 * The header text carries the literal word `incentiveValue`, which the code swaps for the missing
 * amount.
 */
const mileStones = [500, 1000, 1500].map((value) => ({
  mileStoneValue: value,
  mileStoneHeaderText: 'Add incentiveValue',
  mileStoneAchievedText: `All of ${value}`,
  mileStoneCouponCode: `C${value}`,
}));

// Fake timers are switched on in one test and would otherwise stay on for the next.
afterEach(() => jest.useRealTimers());

// At 499.5 the missing 0.5 rounds up to ₹1, while at exactly 500 that milestone counts as reached
// and 1000 becomes the target. Beyond the last one, progress stops at 1.
test.each([
  [0, 500, 0, 'Add ₹500', undefined],
  [499.5, 500, 0.999, 'Add ₹1', undefined],
  [500, 1000, 0.5, 'Add ₹500', 'C500'],
  [1200, 1500, 0.8, 'Add ₹300', 'C1000'],
  [1500, 1500, 1, 'All of 1500', 'C1500'],
  [2000, 1500, 1, 'All of 1500', 'C1500'],
])('a cart of %d heads for %d', (subtotal, target, progress, headline, code) => {
  const standing = standingAmong(mileStones, subtotal);
  expect(standing).toMatchObject({ target, progress, headline });
  expect(standing?.reached?.mileStoneCouponCode).toBe(code);
});

// Read as a pattern, `a.` would match `ab` first, and `$&` would put the matched text back in.
test('only the first place is filled, and with the value as it is', () => {
  expect(injectDynamicValuesInHTML('a.', '$&', 'ab a. a.')).toBe('ab $& a.');
});

test.each([{ mileStones: [] }, { mileStones, hideMileStones: true }])('no milestones show for %#', async (setUp) => {
  await render(<UpsellIncentive upsellIncetivization={setUp} subtotal={600} />);
  expect(screen.queryByText(/./)).toBeNull();
});

test('a refusal of a coupon is told for four seconds, and the code can still be applied afterwards', async () => {
  jest.useFakeTimers();
  const handleCouponDiscount = jest.fn();
  const card = (discount: IUpsellIncentiveProps['discount']) => (
    <UpsellIncentive
      upsellIncetivization={{ mileStones }}
      subtotal={600}
      discount={discount}
      couponDetails={{ isApplied: true, value: 'C500' }}
      handleCouponDiscount={handleCouponDiscount}
    />
  );
  // One object serves the whole wait, as a new status object would start the four seconds again.
  const refused = { discountStatus: { coupon: { type: 'warning', label: 'Refused' } } } as const;
  await render(card(refused));
  await act(() => jest.advanceTimersByTime(3999));
  expect(screen.getByText('Refused')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTime(1));
  expect(screen.queryByText('Refused')).toBeNull();

  // The message has gone but the refusal still counts, so the button offers the code although
  // `isApplied` is true.
  await fireEvent.press(screen.getByText('Apply'));
  expect(handleCouponDiscount.mock.calls).toEqual([[true, 'C500']]);
  await screen.rerender(card({ discountStatus: { coupon: { type: 'success', label: '' } } }));
  expect(screen.getByText('Applied')).toBeOnTheScreen();
});
