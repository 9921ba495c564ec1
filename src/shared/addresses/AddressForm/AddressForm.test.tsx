/*
 * Drives the form as a customer and its parent would: `type` and `save` work the fields, while
 * `update` renders it again with other props, such as the answer to a pincode lookup. The
 * callbacks share one list, so a test can check their order and also that nothing else was called.
 * The form asks for a lookup but gets its answer as a prop, which is why tests can deliver it late
 * or for another pincode.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { AddressForm, type IAddAddress } from '.';

/**
 * The last name '.' stands in the stored record, but the tests expect it to be saved as an empty
 * one.
 */
const STORED = {
  id: '7',
  fullName: 'Meera',
  firstName: 'Meera',
  lastName: '.',
  address: '12 Lake Road',
  pincode: '560001',
  city: 'Bengaluru',
  state: 'Karnataka',
  regionId: '516',
  phoneNumber: '9000000000',
};
const PUNE = { pincode: '411001', regionData: { city: 'Pune', state: 'Maharashtra' } };

/**
 * Returns the list of calls, each as the callback's short name followed by its arguments.
 */
async function show(props: IAddAddress = {}) {
  const calls: unknown[][] = [];
  const note =
    (name: string) =>
    (...given: unknown[]) =>
      void calls.push([name, ...given]);
  const actions = {
    onAddAddress: note('add'),
    onEditAddress: note('edit'),
    onAuthDetailsUpdate: note('auth'),
    getPinCodeDetails: note('lookUp'),
    onClose: note('close'),
  };
  // `more` wins over `props`, and is not remembered: the next `update` starts again from the first
  // props, so a test repeats what should last.
  const form = (more?: IAddAddress) => (
    <AddressForm
      isVisible
      states={[{ name: 'Goa' }]}
      emailRegistered
      email="own@example.com"
      actions={actions}
      {...props}
      {...more}
    />
  );
  await render(form());
  return { calls, update: (more: IAddAddress) => screen.rerender(form(more)) };
}

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const saveButton = () => screen.getByTestId('saveCta');

/**
 * The button becomes enabled only some time after the typing, so a press without the wait could
 * come too early.
 */
async function save(): Promise<void> {
  await waitFor(() => expect(saveButton()).toBeEnabled());
  await fireEvent.press(saveButton());
}

test('a new address takes the town of its own pincode, and the form is empty afterwards', async () => {
  const { calls, update } = await show({ emailRegistered: false });
  await type('Name', 'Meera K Nair');
  await type('Address', '12 Lake Road');
  await type('Email Address*', 'typed@example.com');
  await type('Pincode', '560001');
  // The answer names 411001 while 560001 is typed, so the city must stay empty. It is a copy so
  // that `PUNE` itself, passed below, is a new object to the form.
  await update({ pinCodeDetails: { ...PUNE } });
  expect(screen.getByLabelText('City')).toHaveDisplayValue('');

  await type('Pincode', '411001');
  await update({ pinCodeDetails: PUNE });
  await save();
  // The name is split at its last space: 'Meera K Nair' gives 'Meera K' and 'Nair'.
  const record = { firstName: 'Meera K', lastName: 'Nair', address: '12 Lake Road', email: 'typed@example.com' };
  // The exact list shows one lookup for each full pincode, and the customer's details sent before
  // the address.
  expect(calls).toEqual([
    ['lookUp', '560001'],
    ['lookUp', '411001'],
    ['auth', expect.objectContaining({ updatedEmail: 'typed@example.com', action: 'signup' })],
    ['add', { ...record, pincode: '411001', ...PUNE.regionData }],
  ]);
  expect(screen.getByLabelText('Name')).toHaveDisplayValue('');
});

test('an edit carries the new name, and needs a city again after a new pincode', async () => {
  const { calls } = await show({ address: STORED });
  await type('Name', 'Meera Menon');
  await type('Pincode', '799001');
  await fireEvent.press(screen.getByTestId('state'));
  await fireEvent.press(await screen.findByText('Goa'));
  // The new pincode has emptied the stored city and no answer has come, so the picked state alone
  // isn't enough.
  expect(saveButton()).toBeDisabled();

  await type('City', 'Panaji');
  await save();
  const changed = { fullName: 'Meera Menon', lastName: 'Menon', pincode: '799001', city: 'Panaji', state: 'Goa' };
  // The old `regionId` must not survive the new pincode and state. `toEqual` treats an undefined
  // property like a missing one. The e-mail comes from the props, because the customer already has
  // one.
  expect(calls.at(-1)).toEqual(['edit', { ...STORED, ...changed, regionId: undefined, email: 'own@example.com' }, '7']);
});

test('an answer fills the sheet while its typed pincode is complete, unless it names another one', async () => {
  const { update } = await show({ address: STORED });
  const city = () => screen.getByLabelText('City').props.value;
  const { regionData } = PUNE;
  // The pincode here is the stored one and nobody has typed it, so an answer must not overwrite
  // the city.
  await update({ pinCodeDetails: { regionData } });
  expect(city()).toBe('Bengaluru');
  await type('Pincode', '411001');
  await update({ pinCodeDetails: { pincode: '560001', regionData } });
  expect(city()).toBe('');
  // An answer that names no pincode is taken as meant for the typed one.
  await update({ pinCodeDetails: { regionData } });
  expect(city()).toBe('Pune');
});

// An edit keeps the found city when one digit is deleted, and loses it at the second deletion or
// with another full pincode. A new address loses it at the first deletion.
test.each([
  [STORED, ['41100'], 'Pune'],
  [STORED, ['41100', '4110'], ''],
  [STORED, ['799001'], ''],
  [undefined, ['41100'], ''],
])('after a lookup for %j typing %j leaves the city "%s"', async (address, typed, left) => {
  const { update } = await show({ address });
  await type('Pincode', '411001');
  await update({ pinCodeDetails: PUNE });
  // Typed one after the other, because the result depends on the steps and not just on the last
  // text.
  for (const text of typed) await type('Pincode', text);
  expect(screen.getByLabelText('City')).toHaveDisplayValue(left);
});

test('the e-mail stops counting once the customer has one', async () => {
  const { calls, update } = await show({ address: STORED, emailRegistered: false });
  await type('Email Address*', 'wrong');
  expect(await screen.findByText('Please enter a valid Email Address')).toBeOnTheScreen();
  await update({ emailRegistered: true });
  await save();
  // The wrong e-mail no longer blocks saving, and no 'auth' call precedes the edit. The untouched
  // pincode keeps its `regionId`.
  expect(calls).toMatchObject([['edit', { firstName: 'Meera', lastName: '', regionId: '516' }, '7']]);
});

test('a sheet that is opened later shows its address, and Cancel forgets what was typed', async () => {
  const { calls, update } = await show({ isVisible: false });
  await update({ isVisible: true, address: STORED });
  // Eleven times two characters makes 22, just over the limit of 20.
  await type('Name', 'a-'.repeat(11));
  expect(await screen.findByText('First Name must be max 20 characters long.')).toBeOnTheScreen();
  await type('Pincode', '56000');
  // Cancel only reports 'close'; the sheet is hidden by the parent, here with the next `update`.
  await fireEvent.press(screen.getByTestId('cancelCta'));
  await update({ isVisible: false, address: STORED });
  // The address is the same object as before, so the typed name and pincode must have been dropped
  // by Cancel and not by a new address.
  await update({ isVisible: true, address: STORED });
  await save();
  expect(calls).toMatchObject([['close'], ['edit', { ...STORED, lastName: '' }, '7']]);
});

// Hiding without Cancel must keep the contents. The first round shows that a missing e-mail still
// blocks saving after the sheet returns, the second that a typed one is still there to be saved.
test('what is typed outlasts the hiding of the modal', async () => {
  const { calls, update } = await show({ address: STORED, emailRegistered: false });
  await update({ isVisible: false });
  await update({ isVisible: true });
  await waitFor(() => expect(saveButton()).toBeDisabled());
  await type('Email Address*', 'typed@example.com');
  await update({ isVisible: false });
  await update({ isVisible: true });
  await save();
  expect(calls.at(-1)).toMatchObject(['edit', { email: 'typed@example.com' }, '7']);
});
