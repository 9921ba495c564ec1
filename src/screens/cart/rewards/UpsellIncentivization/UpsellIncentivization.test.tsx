/*
 * Exercises the block through its public component: what each tier state shows, how prices read,
 * when an unlock is reported, how buttons behave during a cart change, and how the product list
 * recovers after it shrinks. The busy test uses the real cart store and has to reset it at the
 * end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';

import { type IMilestoneTier, useCartStore } from '@/stores/cart';

import { type IUpsellIncentivizationProps, UpsellIncentivization } from '.';

const PRODUCTS = ['Oil', 'Comb'].map((title) => ({ sku: title, title }));
const actions = { onAddToCart: jest.fn(), handleCouponDiscount: jest.fn(), onMilestoneUnlocked: jest.fn() };

/**
 * `tier` and `state` are spread last, so a test overrides just the fields that it names. An
 * override replaces `couponCodeData` as a whole, so `{}` leaves no code.
 */
const block = (tier: IMilestoneTier, state?: IUpsellIncentivizationProps['state']) => (
  <UpsellIncentivization
    state={{
      milestoneTier: { value: 1500, couponCodeData: { couponCode: 'MORE' }, ...tier },
      pricing: { subTotal: 600.5, displayDiscountedPrice: 550 },
      milestoneProducts: PRODUCTS,
      ...state,
    }}
    actions={actions}
  />
);

// The mocks are shared by all the tests, and their recorded calls would add up without this.
beforeEach(() => jest.clearAllMocks());

const BAR = '₹600.5/₹1500';
// `Oil` stands for the product list and `APPLY` for the coupon row. The bar goes away only for an
// applied tier at 100: at 99 it stays, and so it does for an expired tier at 130.
test.each([
  [{}, [BAR, 'Oil']],
  [{ state: 'UNLOCKED', progress: 100 }, [BAR, 'APPLY']],
  [{ state: 'UNLOCKED', couponCodeData: {} }, [BAR]],
  [{ state: 'APPLIED', progress: 99 }, [BAR]],
  [{ state: 'APPLIED', progress: 100 }, []],
  [{ state: 'EXPIRED', progress: 130 }, [BAR]],
])('the tier %j shows %j', async (tier, shown) => {
  await render(block(tier));
  expect([BAR, 'Oil', 'APPLY'].filter((text) => screen.queryByText(text))).toEqual(shown);
});

// A discounted price of 0 counts as none and leaves the actual price alone. Equal prices are both
// shown.
test.each([
  [250, ['₹250', '₹300']],
  [300, ['₹300', '₹300']],
  [0, ['₹300']],
])('a product at %d of 300 reads %j', async (discountedPrice, prices) => {
  const pricing = { actualPrice: 300, discountedPrice };
  await render(block({}, { milestoneProducts: [{ sku: 'oil', pricing }] }));
  // The pattern takes whole amounts only, which keeps the bar's `₹600.5/₹1500` out of the result.
  expect(screen.getAllByText(/^₹\d+$/).flatMap(({ children }) => children)).toEqual(prices);
});

test('each unlock is reported once, and the button applies the coupon of the moment', async () => {
  await render(block({ state: 'UNLOCKED' }));
  // The state stays `UNLOCKED` while value and code change: no second report, yet the press must
  // send the new code.
  await screen.rerender(block({ state: 'UNLOCKED', value: 2000, couponCodeData: { couponCode: 'MOST' } }));
  await fireEvent.press(screen.getByText('APPLY'));
  expect(actions.handleCouponDiscount.mock.calls).toEqual([[true, 'MOST']]);
  expect(actions.onMilestoneUnlocked.mock.calls).toEqual([[{ 'Tier Value': 1500, 'Cart Total': 550 }]]);

  // Locking in between makes the next unlock a new one.
  await screen.rerender(block({ state: 'LOCKED' }));
  await screen.rerender(block({ state: 'UNLOCKED' }));
  expect(actions.onMilestoneUnlocked).toHaveBeenCalledTimes(2);
});

test('while the cart changes all cards rest, and the pressed one alone is busy', async () => {
  const change = () => useCartStore.setState({ isCartUpdating: true });
  // Kept pending so that the card can be observed while its request is still running.
  const added = Promise.withResolvers<void>();
  actions.onAddToCart.mockImplementationOnce(() => {
    change();
    return added.promise;
  });
  await render(block({}));
  // The first press starts the change, so the second on the same card and the one on the other
  // card must both be ignored.
  for (const title of ['Oil', 'Oil', 'Comb']) await fireEvent.press(screen.getByLabelText(`Add ${title}`));
  expect(actions.onAddToCart.mock.calls).toEqual([
    [{ product: PRODUCTS[0], isMiniCart: false, source: 'UpSell Incentive' }],
  ]);
  expect(screen.getByRole('button', { busy: true })).toHaveAccessibleName('Add Oil');
  expect(screen.getAllByRole('button', { disabled: true })).toHaveLength(2);

  // Ending the promise clears the card's own busy mark, but the store still says that the cart is
  // updating, so the coupon button must not respond either.
  await act(async () => added.resolve());
  expect(screen.queryByRole('button', { busy: true })).toBeNull();
  await screen.rerender(block({ state: 'UNLOCKED' }));
  await fireEvent.press(screen.getByText('APPLY'));
  expect(actions.handleCouponDiscount).not.toHaveBeenCalled();
  // The store outlives the test, and its flag would disable the buttons in the next one.
  await act(() => useCartStore.getState().resetCart());
});

test('a list that shrinks behind the customer brings its last card back', async () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation();
  await render(block({}));
  const size = { width: 900, height: 80 };
  await fireEvent.scroll(screen.getByTestId('milestoneProducts'), {
    nativeEvent: { contentOffset: { x: 200, y: 0 }, contentSize: size, layoutMeasurement: size },
  });
  // With one card left, the last card starts at 0. The list was at 200, past that point, so it is
  // sent back to 0.
  await screen.rerender(block({}, { milestoneProducts: PRODUCTS.slice(1) }));
  expect(scroll.mock.calls).toEqual([[{ offset: 0, animated: true }]]);
});
