import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { type IRechargeListHandle, RechargeComponentList } from '.';

const options = (marked: number) =>
  [200, 500, 1000].map((amount) => ({
    id: amount,
    amount,
    primaryText: `Add ${amount}`,
    isSelected: amount === marked,
  }));
const chosen = () => screen.queryAllByRole('radio', { checked: true }).map(({ props }) => props.accessibilityLabel);

test('a press chooses and reports an option; a typed amount only chooses', async () => {
  const ref = createRef<IRechargeListHandle>();
  const onItemSelected = jest.fn();
  await render(<RechargeComponentList ref={ref} state={{ list: options(200) }} actions={{ onItemSelected }} />);

  await fireEvent.press(screen.getByText('Add 1000'));
  expect(chosen()).toEqual(['₹1000']);
  await act(() => ref.current?.unSelectAll('500'));
  expect(chosen()).toEqual(['₹500']);
  await act(() => ref.current?.unSelectAll(750));
  expect(chosen()).toEqual([]);
  expect(onItemSelected.mock.calls).toEqual([[options(1000)[2]]]);
});

test.each([
  ['', '₹500'],
  ['200', '₹200'],
])('opened with the amount "%s", a new list leaves %s chosen', async (rechargeAmount, label) => {
  await render(<RechargeComponentList state={{ list: options(200), rechargeAmount }} />);
  await screen.rerender(<RechargeComponentList state={{ list: options(500), rechargeAmount }} />);
  expect(chosen()).toEqual([label]);
});

test('without options there is no heading either', async () => {
  await render(<RechargeComponentList state={{ heading: 'Top up' }} />);
  expect(screen.toJSON()).toBeNull();
});
