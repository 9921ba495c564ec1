import { act, fireEvent, screen } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';

import { navigationRef } from '@/core/navigation/navigationRef';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { sendOtp, verifyOtp, endLogin } from '@/session/user';
import * as user from '@/session/user';

import { ISHA, MEERA, ONE_TIME_PASSWORD, type Person } from '../../../../backend/data/people.ts';

const logIn = ({ phoneNumber }: Person) =>
  act(async () => void sendOtp(phoneNumber).then(() => verifyOtp({ phoneNumber, otp: ONE_TIME_PASSWORD })));

const dump = async (at: string) => {
  const keys = ['BOOKMARKED_QUESTIONS', `BOOKMARKED_QUESTIONS:${MEERA.id}`, `BOOKMARKED_QUESTIONS:${ISHA.id}`, 'LIKED_QUESTIONS'];
  console.log(at, await Promise.all(keys.map(async (k) => [k, await ProtectedStorageAsync.getItem(k)])));
};

test('bookmarks leave with their customer', async () => {
  const app = await mountApp({ customer: MEERA });
  await open('SecondOpinion');
  await fireEvent.press((await screen.findAllByLabelText('Bookmark'))[0]!);
  await app.pass(500);
  await dump('meera');
  console.log(Object.keys(user));
  await act(async () => void (user as any).endLogin?.());
  await app.pass(1000);
  await dump('out');
  console.log(app.stack());
  await logIn(ISHA);
  await app.pass(3000);
  await open('SecondOpinion');
  await app.pass(1000);
  await dump('isha');
  expect(screen.queryAllByLabelText('Remove bookmark')).toHaveLength(0);
  await fireEvent.press((await screen.findAllByLabelText('Bookmark'))[1]!);
  await dump('isha2');
  await act(async () => void (user as any).endLogin?.());
  await app.pass(1000);
  await dump('out2');
  await logIn(MEERA);
  await app.pass(3000);
  await open('SecondOpinion');
  await app.pass(1000);
  await dump('meera');
  expect(screen.queryAllByLabelText('Remove bookmark')).toHaveLength(1);
});
