import { fireEvent, render, screen } from '@testing-library/react-native';

import { CONSTANTS } from '@/config/texts';
import { LocalisationContext } from '@/lumo/src/localisation';

import { type IOffersProps, Offers } from '.';

const mockDispatch = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true, dispatch: mockDispatch }),
}));

const TEXTS = { ...CONSTANTS, CART_COUPON_REMOVE_LABEL: 'Apply' };

function show(type: 'success' | 'warning', { state, actions }: IOffersProps) {
  const applyDiscountState = {
    coupon: { isApplied: true, value: 'CARE10' },
    discountStatus: { coupon: { type, label: '' } },
  };
  return render(
    <LocalisationContext value={TEXTS}>
      <Offers state={{ dynamicState: { applyDiscountState }, ...state }} actions={actions} />
    </LocalisationContext>,
  );
}

beforeEach(() => mockDispatch.mockClear());

test('a refused code leaves the way to the coupons open', async () => {
  await show('warning', {});
  await fireEvent.press(screen.getByText('Apply Coupon'));
  expect(mockDispatch.mock.calls).toMatchObject([[{ payload: { name: 'ApplyCouponCode' } }]]);
});

test('the button removes the coupon whatever it reads, also after a removal that failed', async () => {
  const actions = { onCouponDiscount: jest.fn().mockResolvedValue(false), setCouponCodeValue: jest.fn() };
  await show('success', { actions });
  await fireEvent.press(screen.getByText('Apply'));
  await fireEvent.press(screen.getByText('Apply'));
  expect(actions.onCouponDiscount).toHaveBeenNthCalledWith(2, 'coupon', false, 'CARE10');
  expect(actions.setCouponCodeValue).toHaveBeenLastCalledWith('CARE10');
});

test('with a kit in the cart the applied coupon has nothing to press', async () => {
  await show('success', { state: { hideRemoveCta: 3 } });
  expect(screen.getByText("'CARE10' applied")).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});
