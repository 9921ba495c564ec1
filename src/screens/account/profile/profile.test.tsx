import { fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';

import { checkIsLoggedIn, sendOtp, verifyOtp } from '@/session/user';

import { MEERA, ONE_TIME_PASSWORD } from '../../../../backend/data/people.ts';

const MENU = '/portal/page/my-profile-config';

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const type = async (label: string, text: string) => fireEvent.changeText(await screen.findByLabelText(label), text);
const sent = ({ standIn }: MountedApp, method: string, path: string) =>
  standIn.requests.filter((request) => request.method === method && request.path === path);

async function openForm(): Promise<MountedApp> {
  const app = await mountApp({ customer: MEERA });
  await open('MyProfile');
  await press('Hi Meera Nair');
  await screen.findByText('Edit Account Details');
  return app;
}

test('a menu that failed is asked for at the next visit, and one that came is kept', async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: MENU, kind: 'failing', times: 1 });
  await open('MyProfile');
  await app.until(() => expect(sent(app, 'GET', MENU)).toHaveLength(1));
  await screen.findByText('Try again');
  expect(screen.queryByText('My Orders')).toBeNull();
  for (const _ of [1, 2]) {
    await open('Home');
    await open('MyProfile');
    await screen.findByText('Balance: ₹250');
  }
  expect(sent(app, 'GET', MENU)).toHaveLength(2);
});

test('an empty menu is loaded as any other', async () => {
  const app = await mountApp({
    customer: MEERA,
    standIn: standInAnswering({ 'page/my-profile-config': { tabs: [] } }),
  });
  for (const _ of [1, 2]) {
    await open('MyProfile');
    await screen.findByLabelText('logoutCTA');
    expect(screen.queryByText('Try again')).toBeNull();
    await open('Home');
  }
  expect(sent(app, 'GET', MENU)).toHaveLength(1);
});

test('a log-out is sent once, and nobody asks for the menu of a guest', async () => {
  const app = await mountApp({ customer: MEERA });
  await open('MyProfile');
  await screen.findByText('My Orders');
  app.standIn.faults.set({ path: '/portal/auth/logout', kind: 'slow', delay: 500 });
  await press('Logout');
  await press('Logout');
  await app.until(() => expect(app.route()?.name).toBe('Home'));
  expect(checkIsLoggedIn()).toBe(false);
  expect(app.standIn.requests.filter(({ path }) => path.includes('logout'))).toHaveLength(1);
  expect(sent(app, 'GET', MENU)).toHaveLength(1);
});

test('unchanged or faulty details are not sent', async () => {
  const app = await openForm();
  await press('Save');
  await type('First Name', 'M33ra');
  expect(screen.getByText('Name can only have letters & spaces')).toBeVisible();
  expect(screen.getByTestId('saveButton')).toBeDisabled();
  await type('First Name', ' Mira');
  await press('Save');
  await app.pass(1000);
  expect(sent(app, 'POST', '/portal/user')).toEqual([]);
  expect(app.route()?.name).toBe('MyProfileEdit');
  expect(screen.getByLabelText('Email')).toHaveProp('editable', false);
});

test.each(['dropped', 'empty'] as const)(
  'a %s save says so and keeps what was typed; the next leads back',
  async (kind) => {
    const app = await openForm();
    app.standIn.faults.set({ path: '/portal/user', method: 'POST', kind, times: 1 });
    await type('First Name', 'Mira ');
    await press('Save');
    await screen.findByText("We couldn't save your details. Please try again.");
    expect(screen.getByLabelText('First Name')).toHaveDisplayValue('Mira ');

    app.standIn.faults.set({ path: '/portal/user', method: 'POST', kind: 'slow', delay: 500 });
    app.standIn.faults.set({ path: '/portal/user', method: 'GET', kind: 'failing' });
    await press('Save');
    await press('Save');
    await screen.findByText('Hi Mira Nair');
    await app.pass(500);
    expect(screen.queryByText(/^Something went wrong/)).toBeNull();
    expect(app.route()?.name).toBe('MyProfile');
    const body = { firstName: 'Mira', lastName: 'Nair', updatedEmail: MEERA.email };
    expect(sent(app, 'POST', '/portal/user')).toMatchObject([{ body }, { body }]);
  },
);

test('a save that takes long keeps nobody on the page, and the name that was sent last stands', async () => {
  const app = await openForm();
  app.standIn.faults.set({ path: '/portal/user', method: 'POST', kind: 'slow', delay: 15_000, times: 1 });
  for (const name of ['Mira', 'Meera']) {
    await type('First Name', name);
    await press('Save');
    await app.pass(9000);
    expect(screen.queryByTestId('modal')).toBeNull();
  }
  await screen.findByText('Hi Meera Nair');
  expect(sent(app, 'POST', '/portal/user')).toHaveLength(2);
});

test('a form that opens during a save is covered, and then has what was saved', async () => {
  const app = await openForm();
  app.standIn.faults.set({ path: '/portal/user', method: 'POST', kind: 'slow', delay: 3000 });
  await type('First Name', 'Mira');
  await press('Save');
  await app.remount();
  await open('MyProfileEdit');
  await screen.findByTestId('modal');
  await app.until(() => expect(screen.queryByTestId('modal')).toBeNull());
  expect(screen.getByLabelText('First Name')).toHaveDisplayValue('Mira');
});

test('a customer without an e-mail address has to give one', async () => {
  const app = await mountApp();
  const details = { phoneNumber: '9000000001', firstName: 'Arjun', lastName: 'Rao', otp: ONE_TIME_PASSWORD };
  void sendOtp(details.phoneNumber).then(() => verifyOtp(details));
  await app.until(() => expect(checkIsLoggedIn()).toBe(true));
  await open('MyProfileEdit');
  await type('Last Name', 'Rai');
  expect(screen.getByTestId('saveButton')).toBeDisabled();
  await type('Email', 'arjun@example');
  expect(screen.getByText('Please enter a valid email')).toBeVisible();
  await type('Email', 'arjun@example.com');
  await press('Save');
  await app.until(() => expect(app.stack()).toEqual(['Root']));
  expect(sent(app, 'POST', '/portal/user')).toMatchObject([{ body: { updatedEmail: 'arjun@example.com' } }]);
});

test('an address book that can’t be had says so, and can be tried again', async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: '/portal/address/V2', kind: 'failing', times: 1 });
  await open('MyProfileAddress');
  await app.until(() => screen.getByText('Try again'));
  expect(screen.queryByText('No saved addresses')).toBeNull();
  await press('Try again');
  await app.until(() => expect(screen.getAllByText('Edit').length).toBeGreaterThan(0));
});

test.each([
  [undefined, false],
  ['Checkout_Cart', true],
])('until the addresses arrive the book looks empty; opened from %s it is covered: %s', async (source, isCovered) => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: '/portal/address/V2', kind: 'slow', delay: 3000 });
  await open('MyProfileAddress', { source });
  await app.until(() => screen.getByText('No saved addresses', { includeHiddenElements: true }));
  expect(screen.queryAllByTestId('modal')).toHaveLength(Number(isCovered));
  await app.pass(4000);
  expect(screen.getAllByText('Edit')).not.toHaveLength(0);
});

test('the address book leads to the form of a new address', async () => {
  const app = await mountApp({ customer: MEERA });
  await open('MyProfileAddress');
  await app.until(() => expect(screen.getAllByText('Edit').length).toBeGreaterThan(0));
  await press('Add New Address');
  expect(app.route()).toMatchObject({ name: 'AddNewAddress', params: { source: 'MyProfile', haveBackIcon: true } });
});
