import { createPhone } from '@testing/phone';

import { createBackend } from '../../app.ts';
import { MEERAS_LINK_TOKEN } from '../../data/people.ts';

const GUEST = { id: '', isLoggedIn: false };

test('a known number logs in, a new one signs up, and each phone has its own customer', async () => {
  const backend = createBackend({ brand: 'ZV' });
  const [meeras, arjuns] = [createPhone(backend), createPhone(backend)];
  const exists = async (phoneNumber: string) =>
    (await meeras.ask('POST', 'auth/send-otp', { phoneNumber })).data?.exists;
  expect([await exists('9000000000'), await exists('9000000001')]).toEqual([true, false]);

  await meeras.logIn('9000000000');
  const arjun = { firstName: 'Arjun', lastName: 'Rao', email: 'arjun.rao@example.com' };
  expect(await arjuns.logIn('9000000001', arjun)).toMatchObject({
    data: { isOTPValid: true, user: { ...arjun, isLoggedIn: true }, refreshToken: arjuns.headers.tlrefreshtoken },
  });
  expect(await meeras.ask('GET', 'user')).toMatchObject({ data: { firstName: 'Meera', repeatUser: true } });
  expect(await arjuns.ask('GET', 'user')).toMatchObject({ data: { firstName: 'Arjun', repeatUser: false } });
  expect(await exists('9000000001')).toBe(true);
});

test('a wrong code is refused in either form, and the right one still works', async () => {
  const phone = createPhone();
  const phoneNumber = '9000000000';
  const verify = (otp: string) => phone.ask('POST', 'auth/V2/verify-otp', { phoneNumber, otp });
  expect(await verify('1234')).toMatchObject({ status: 400, message: expect.stringContaining('expired') });

  await phone.ask('POST', 'auth/send-otp', { phoneNumber });
  expect(await verify('4321')).toMatchObject({ status: 400, isError: true });
  expect(await verify('4321')).toMatchObject({ status: 200, isError: true });
  expect(phone.headers.tljwt).toBe('');
  expect(await verify('1234')).toMatchObject({ status: 200, isError: false });
});

test.each(['5000000000', '900000000', '90000000000', 9_000_000_000])('no password goes to %p', async (phoneNumber) => {
  expect(await createPhone().ask('POST', 'auth/send-otp', { phoneNumber })).toMatchObject({ status: 400 });
});

test('a login is renewed by its refresh token, and ends with the log-out', async () => {
  const phone = createPhone();
  await phone.logIn('9000000000');
  const login = { ...phone.headers };

  phone.headers.tljwt = 'lapsed';
  expect(await phone.ask('GET', 'user')).toMatchObject({ data: { firstName: 'Meera' } });
  expect(phone.headers.tljwt).not.toMatch(/^(lapsed)?$/);

  await phone.ask('POST', 'auth/logout', {});
  expect(await phone.ask('GET', 'user')).toMatchObject({ data: GUEST });
  expect(await phone.ask('GET', 'wallet/display-wallet-points')).toMatchObject({ status: 401 });
  Object.assign(phone.headers, { ...login, tljwt: '' });
  expect(await phone.ask('GET', 'user')).toMatchObject({ data: GUEST });
});

test('a link with a good token logs in, any other doesn’t', async () => {
  const backend = createBackend({ brand: 'ZV' });
  const follow = async (token: string) => {
    const headers = { app_login: token };
    return (await backend.fetch(new Request('http://stand.in/portal/user/app-token-login', { headers }))).json();
  };
  expect(await follow('')).toMatchObject({ isError: true, status: false });

  const answer = await follow(MEERAS_LINK_TOKEN);
  expect(answer).toMatchObject({ status: true });
  const phone = createPhone(backend);
  Object.assign(phone.headers, (answer as { data: object }).data);
  expect(await phone.ask('GET', 'user')).toMatchObject({ data: { firstName: 'Meera' } });
});

test('a deleted account is gone on every phone, and its number is new again', async () => {
  const backend = createBackend({ brand: 'ZV' });
  const [phone, tablet] = [createPhone(backend), createPhone(backend)];
  await phone.logIn('9000000000');
  await tablet.logIn('9000000000');

  const reason = { data: { reasonOfDeletion: 'No longer needed', message: '' } };
  expect(await phone.ask('POST', 'user/v2', reason)).toMatchObject({ status: 200 });
  expect(await tablet.ask('GET', 'user')).toMatchObject({ data: GUEST });
  const answer = await phone.ask('POST', 'auth/send-otp', { phoneNumber: '9000000000' });
  expect(answer.data?.exists).toBe(false);
});
