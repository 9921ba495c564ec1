import { fireEvent, render, screen } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';

import { deleteAddress } from '@/stores/addresses';

import { AddressesSave, type IAddressesSaveProps } from '.';

const TWO = [
  { id: '1', fullName: 'Asha' },
  { id: '2', fullName: 'Ravi' },
];

const show = (source: string, allAddresses = TWO, actions: IAddressesSaveProps['actions'] = {}) =>
  render(<AddressesSave source={source} componentState={{ allAddresses }} actions={actions} />);

test.each([
  ['Checkout_Cart', 2, { radios: 2, deletes: 0, picks: 1 }],
  ['Tab_MyProfile', 2, { radios: 0, deletes: 2, picks: 0 }],
  ['MyProfile', 1, { radios: 0, deletes: 0, picks: 0 }],
])('%s with %i addresses offers %j', async (source, count, expected) => {
  const handleSelectedAddress = jest.fn();
  await show(source, TWO.slice(0, count), { handleSelectedAddress });
  await fireEvent.press(screen.getByText('Asha'));
  expect({
    radios: screen.queryAllByRole('radio').length,
    deletes: screen.queryAllByTestId('deleteAddressButton').length,
    picks: handleSelectedAddress.mock.calls.length,
  }).toEqual(expected);
});

test('Edit tells its opener, reports, waits for the sheets to close, and only then opens the form', async () => {
  const steps: unknown[] = [];
  await render(
    <AddressesSave
      source="Cart"
      componentState={{ allAddresses: TWO }}
      navigation={{ navigate: (screenName) => void steps.push(screenName) }}
      actions={{
        onEditAddressClick: ({ id }, source) => steps.push([id, source]),
        triggerAddressAnalytics: () => void steps.push('event'),
        closeRemainingBS: () => new Promise(setImmediate).then(() => steps.push('closed')),
      }}
    />,
  );
  await fireEvent.press(screen.getAllByTestId('editAddressButton')[1]!);
  expect(steps).toEqual([['2', 'Cart'], 'event', 'closed', 'AddNewAddress']);
});

test('Edit rests while its address is changing, and a press on it picks none', async () => {
  const [onEditAddressClick, handleSelectedAddress] = [jest.fn(), jest.fn()];
  connectCore({ fetch: () => new Promise(() => {}) });
  void deleteAddress('2');
  await show('Cart', TWO, { onEditAddressClick, handleSelectedAddress });
  for (const button of screen.getAllByTestId('editAddressButton')) await fireEvent.press(button);
  expect(onEditAddressClick.mock.calls).toMatchObject([[{ id: '1' }, 'Cart']]);
  expect(handleSelectedAddress).not.toHaveBeenCalled();
});

test('a screen reader’s escape gesture closes the question and deletes nothing', async () => {
  const onDeleteAddress = jest.fn();
  await show('MyProfile', TWO, { onDeleteAddress });
  await fireEvent.press(screen.getAllByTestId('deleteAddressButton')[0]!);
  await fireEvent(screen.getByTestId('modal'), 'accessibilityEscape', { nativeEvent: {} });
  expect(screen.queryByText(/permanently/)).toBeNull();
  expect(onDeleteAddress).not.toHaveBeenCalled();
});

test('only the address whose deletion was confirmed is deleted', async () => {
  const onDeleteAddress = jest.fn();
  await show('MyProfile', TWO, { onDeleteAddress });
  for (const [row, answer] of ['No', 'Delete'].entries()) {
    await fireEvent.press(screen.getAllByTestId('deleteAddressButton')[row]!);
    await fireEvent.press(screen.getByTestId(answer));
    expect(screen.queryByText(/permanently/)).toBeNull();
  }
  expect(onDeleteAddress.mock.calls).toMatchObject([[{ id: '2' }, 'MyProfile']]);
});
