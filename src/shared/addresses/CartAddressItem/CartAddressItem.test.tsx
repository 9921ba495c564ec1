import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { CartAddressItem, CartAddressItemPayment } from '.';

jest.useFakeTimers();

const BOOK = {
  hasAddresses: true,
  emailRegistered: true,
  selectedAddressId: '1',
  selectedAddressItem: { deliveryAddress: ' 411045', deliveryTime: '12 Baner Road, Pune, Maharashtra' },
  allAddresses: [
    { id: '1', firstName: 'Asha', lastName: 'Verma', pincode: '411045' },
    { id: '2', firstName: 'Ravi', lastName: 'Rao', pincode: '560001' },
  ],
  requiredFields: { phoneNumberRequired: true },
};

const sheet = () => screen.queryByText(/^Saved Addresses/);

async function openBy(testID: string): Promise<void> {
  await fireEvent.press(screen.getByTestId(testID));
  await screen.findByText(/^Saved Addresses/);
}

describe.each([
  ['the strip', CartAddressItem, 'deliveryPincode'],
  ['the card', CartAddressItemPayment, 'editDeliveryAddress'],
])('%s', (_, Strip, opener) => {
  test.each([{ hasAddresses: false }, { selectedAddressItem: null }])(
    'shows nothing with %j, and still reads a customer without an e-mail anew',
    async (lack) => {
      const hydrateUser = jest.fn();
      await render(<Strip dynamicState={{ ...BOOK, ...lack, emailRegistered: false }} actions={{ hydrateUser }} />);
      expect([screen.toJSON(), hydrateUser.mock.calls]).toEqual([null, [[]]]);
    },
  );

  test('keeps its open sheet while the page loads, and then gives way to the skeleton', async () => {
    const onChangeAddress = jest.fn();
    await render(<Strip dynamicState={BOOK} actions={{ onChangeAddress }} />);
    await openBy(opener);
    await screen.rerender(<Strip dynamicState={{ ...BOOK, isAppShellVisible: true }} actions={{ onChangeAddress }} />);
    await fireEvent(screen.getByRole('button', { name: 'Close' }), 'pressIn');
    expect(screen.getByRole('progressbar')).toBeOnTheScreen();
    expect(onChangeAddress).toHaveBeenCalledTimes(1);
  });

  test('Edit reports and opens the edit screen, and selects nothing yet', async () => {
    const [navigate, select, triggerAddressAnalytics] = [jest.fn(), jest.fn(), jest.fn()];
    const actions = { setDefaultAddress: select, onAddressSelect: select, triggerAddressAnalytics };
    const staticState = { navigation: { navigate }, addressParams: { source: 'Cart' } };
    await render(<Strip dynamicState={BOOK} staticState={staticState} actions={actions} />);
    await openBy(opener);
    await fireEvent.press(screen.getAllByTestId('editAddressButton')[1]!);

    const address = { id: '2', index: 1, fullName: 'Ravi Rao' };
    const selectOnSave = Strip === CartAddressItemPayment;
    expect(triggerAddressAnalytics.mock.calls).toMatchObject([[{ address, editAddressClick: true }, 'Cart', true]]);
    expect(navigate.mock.calls).toMatchObject([
      ['AddNewAddress', { addressDetail: address, onEdit: true, selectOnSave, requiredFields: BOOK.requiredFields }],
    ]);
    expect([sheet(), select.mock.calls]).toEqual([null, []]);
  });
});

test.each([
  ['2', [['2']]],
  [undefined, []],
])('the strip’s pick of the address with the id %s closes the sheet and sends %j', async (id, calls) => {
  const setDefaultAddress = jest.fn();
  await render(<CartAddressItem dynamicState={{ ...BOOK, allAddresses: [{ id }] }} actions={{ setDefaultAddress }} />);
  await openBy('deliveryPincode');
  await fireEvent.press(screen.getByRole('radio'));
  expect([sheet(), setDefaultAddress.mock.calls]).toEqual([null, calls]);
});

test('the card looks up each selected pincode once, and the last order’s without one', async () => {
  const asked: unknown[] = [];
  const card = (selectedAddressId: string, showDeliveryMsg = true) => (
    <CartAddressItemPayment
      dynamicState={{ ...BOOK, selectedAddressId, showDeliveryMsg, pinCodeDetails: { toastText: 'In 2 days' } }}
      actions={{ getPinCodeDetails: (pincode) => asked.push(pincode) }}
    />
  );
  await render(card('1', false));
  expect(screen.getByTestId('deliverTo')).toHaveTextContent('Deliver to Asha, 411045');
  expect([asked, screen.queryByText('In 2 days')]).toEqual([[], null]);
  for (const id of ['1', '1', '2', 'gone']) await screen.rerender(card(id));
  expect(asked).toEqual(['411045', '560001', undefined]);
  expect(screen.getByText('In 2 days')).toBeOnTheScreen();
});

test('the card hands the press on Edit to its page', async () => {
  const onEditAddress = jest.fn();
  await render(
    <CartAddressItemPayment
      dynamicState={BOOK}
      staticState={{ navigation: { navigate: jest.fn() }, addressParams: { source: 'Cart' } }}
      actions={{ onEditAddress }}
    />,
  );
  await openBy('editDeliveryAddress');
  await fireEvent.press(screen.getAllByTestId('editAddressButton')[1]!);
  expect(onEditAddress.mock.calls).toMatchObject([[{ id: '2' }, 'Cart']]);
});

test('the add screen waits for the sheet around the card to close', async () => {
  const navigate = jest.fn();
  const closed = Promise.withResolvers<void>();
  await render(
    <CartAddressItemPayment
      dynamicState={BOOK}
      staticState={{ navigation: { navigate }, from: 'BuyNow' }}
      actions={{ onBuyNowBSClose: () => closed.promise }}
    />,
  );
  await openBy('editDeliveryAddress');
  await fireEvent.press(screen.getByTestId('addNewAddressCTA'));
  expect([sheet(), navigate.mock.calls]).toEqual([null, []]);
  await act(async () => closed.resolve());
  expect(navigate.mock.calls).toMatchObject([
    ['AddNewAddress', { isBottomSheet: true, from: 'BuyNow', headerTitle: 'Add New Address', haveBackIcon: true }],
  ]);
});
