/*
 * Renders both books with two addresses and works through the real sheets and form, so the path
 * from a row's button to the caller's action is covered as a whole.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { AccountAddress, CartAddress } from '.';

const ASHA = {
  firstName: 'Asha',
  lastName: 'Verma',
  city: 'Pune',
  state: 'Maharashtra',
  pincode: '411045',
  email: 'a@example.com',
};
const allAddresses = [
  { ...ASHA, id: '1', address: '12 Baner Road' },
  { ...ASHA, id: '2', address: '7 Link Road' },
];

/**
 * The second row is pressed, so that a handler which took the first address would be noticed.
 */
const pressSecond = (testID: string) => fireEvent.press(screen.getAllByTestId(testID)[1]!);

test('an address is deleted only after the question, and it is the one that was pressed', async () => {
  const onDeleteAddress = jest.fn();
  await render(<CartAddress dynamicState={{ allAddresses }} actions={{ onDeleteAddress }} />);
  await pressSecond('deleteAddressButton');
  expect(onDeleteAddress).not.toHaveBeenCalled();
  await fireEvent.press(await screen.findByTestId('deleteAddressCta'));
  expect(onDeleteAddress.mock.calls).toMatchObject([[{ id: '2' }]]);
});

// The last column is the second argument of `onEditAddress`: the cart's book replaces it with a
// screen name, the account's lets the form's id through.
test.each([
  ['the cart’s', CartAddress, 'MyProfile'],
  ['the account’s', AccountAddress, '2'],
])('%s book edits the address that was pressed, and closes the sheet', async (_, Book, second) => {
  const onEditAddress = jest.fn();
  await render(<Book dynamicState={{ allAddresses }} actions={{ onEditAddress }} />);
  await pressSecond('editAddressButton');
  await fireEvent.changeText(await screen.findByDisplayValue('7 Link Road'), '8 Link Road');
  await waitFor(() => expect(screen.getByTestId('saveCta')).toBeEnabled());
  await fireEvent.press(screen.getByTestId('saveCta'));
  // The form is saved from the text on the screen, so the record must hold the new street next to
  // the old id.
  expect(onEditAddress.mock.calls).toMatchObject([[{ id: '2', address: '8 Link Road' }, second]]);
  expect(screen.queryByText('Edit Address')).toBeNull();
});
