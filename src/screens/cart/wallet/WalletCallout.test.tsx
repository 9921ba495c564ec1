import { fireEvent, render, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';

import { toast } from '@/core/toast';
import { useRawUserStore } from '@/session/user';
import { EVENT_MAP } from '@/utils/analytics';

import { WalletCallout } from '.';

const mockEventSwitch = jest.fn();
jest.mock('@/actions', () => ({ useEventSwitch: () => ({ onEventSwitch: mockEventSwitch }) }));
jest.mock('@/core/toast', () => ({ ...jest.requireActual('@/core/toast'), toast: jest.fn() }));

const tier = (amount: number, isSelected = false) => ({
  id: amount,
  amount,
  bonus: amount / 10,
  primaryText: `Add ${amount}`,
  isSelected,
});
const callout = (...tiers: ReturnType<typeof tier>[]) => ({
  display: true,
  balance: 250,
  toastMessage: 'Not now',
  buttonText: 'Top up',
  bottomSheetData: { tiers, buttonText: 'Pay', buttonAction: { event: 'APP_NAV', eventData: { path: 'Wallet' } } },
});
const tap = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => jest.clearAllMocks());

test.each([
  [{}, [[true, '240', 'wallet']]],
  [{ isApplied: true }, [[false, '240', 'wallet']]],
  [{ balance: 0 }, []],
  [{ isApplyingDiscount: true }, []],
])('a press on the strip with %j toggles %j, or tells why not', async (state, toggles) => {
  useRawUserStore.getState().updateUserStore({ user: { walletPoints: 240 } });
  const onWalletToggle = jest.fn();
  await render(<WalletCallout state={{ ...callout(), ...state }} actions={{ onWalletToggle }} />);
  await fireEvent.press(screen.getByRole('checkbox'));
  expect(onWalletToggle.mock.calls).toEqual(toggles);
  expect(jest.mocked(toast).mock.calls).toEqual(toggles.length ? [] : [['warning', 'Not now']]);
});

test('a sheet that is opened again shows the amount that it pays', async () => {
  await render(<WalletCallout state={callout(tier(500, true), tier(1000))} />);
  await tap('Top up');
  await fireEvent.press(screen.getByText('Add 1000'));
  await tap('Close');
  await tap('Top up');
  expect(await screen.findByRole('radio', { name: '₹1000' })).toBeChecked();

  await tap('Pay');
  const paid = { amount: 1000, bonus: 100 };
  expect(await takeEvents()).toMatchObject([[EVENT_MAP.WALLET_PAY_CLICKED, { Source: 'cart callout', ...paid }]]);
  expect(mockEventSwitch.mock.calls).toEqual([['APP_NAV', { path: 'Wallet', ...paid }]]);
  expect(screen.queryByText('Pay')).toBeNull();
});

test('only an amount that is chosen and still on offer can be paid', async () => {
  const pay = () => screen.getByRole('button', { name: 'Pay' });
  await render(<WalletCallout state={callout(tier(500), tier(1000))} />);
  await tap('Top up');
  expect(pay()).toBeDisabled();
  await fireEvent.press(screen.getByText('Add 500'));
  await screen.rerender(<WalletCallout state={callout(tier(500))} />);
  expect(pay()).toBeEnabled();
  await screen.rerender(<WalletCallout state={callout(tier(1000))} />);
  expect(pay()).toBeDisabled();
});
