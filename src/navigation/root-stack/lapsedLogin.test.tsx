import { act } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';

import { API_URL } from '@/config/apiUrl';
import { useAppConfigStore } from '@/config/appConfig';
import { fetchResource } from '@/core/http';
import { navigationRef } from '@/core/navigation/navigationRef';
import { sendOtp, verifyOtp } from '@/session/user';

import { ISHA, MEERA, ONE_TIME_PASSWORD, type Person } from '../../../backend/data/people.ts';

const logIn = ({ phoneNumber }: Person) =>
  act(async () => void sendOtp(phoneNumber).then(() => verifyOtp({ phoneNumber, otp: ONE_TIME_PASSWORD })));

test.each([
  ['logs in again', 'Shop', MEERA, 'Shop'],
  ['gives way to somebody else', 'Shop', ISHA, 'Shop'],
  ['goes on as a guest', 'Shop', undefined, 'Shop'],
  ['goes on as a guest, whom the tab would only ask again,', 'HabitHome', undefined, 'Home'],
])(
  'a customer whose login has lapsed and who %s finds the right tab again after "%s"',
  async (_, tab, customer, expected) => {
    const app = await mountApp({ customer: MEERA });
    await open('Root', { screen: tab });
    await act(() => useAppConfigStore.getState().setAppConfig({ unAuthorizedRegex: 'growth/' }));
    app.standIn.faults.set({ path: '/portal/growth/logs', kind: 'unauthorised', times: 1 });
    await act(async () => void fetchResource(API_URL.GROWTH_LOGS).catch(() => undefined));
    await app.until(() => expect(app.stack()).toEqual(['Root', 'Auth']));
    if (customer) await logIn(customer);
    else await act(async () => navigationRef.goBack());
    await app.pass(3000);
    expect([app.stack(), app.route()?.name]).toEqual([['Root'], expected]);
  },
);
