import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { mountApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';

import { API_URL } from '@/config/apiUrl';
import { type IToast, mountToastHost } from '@/core/toast';

import { MEERA } from '../backend/data/people.ts';

const press = async (text: string) => fireEvent.press((await screen.findAllByText(text))[0]!);

async function pullDown(): Promise<void> {
  const [list] = screen.container.queryAll(({ props }) => Boolean(props.refreshControl)).slice(-1);
  await act(async () => list!.props.refreshControl.props.onRefresh());
}

async function cancelAppointment(): Promise<void> {
  await press('Edit');
  await press('Cancel');
}

const NOT_REFRESHED = /^We couldn’t refresh this page/;

test.each([
  ['Home', 'a press', 'You are booked', cancelAppointment, /^We got no answer/],
  ['Home', 'a pull', 'You are booked', pullDown, NOT_REFRESHED],
  ['HabitHome', 'a press', 'I took them', () => press('I took them'), /^We got no answer/],
  ['HabitHome', 'a pull', 'I took them', pullDown, NOT_REFRESHED],
])('%s stays after %s without a connection, and says what failed', async (page, _, content, lose, failure) => {
  const app = await mountApp({ customer: MEERA });
  await openScreen(page);
  await screen.findByText(content);
  app.standIn.faults.set({ path: '/portal/*', kind: 'dropped' });
  await lose();
  await app.until(() => screen.getByText(failure));
  await app.pass(15_000);
  expect(screen.getByText(content)).toBeVisible();
});

test.each([
  ['MyProfileAddress', {}, 'Try again', 'Add New Address'],
  ['MyProfileContactUs', {}, 'Try again', 'We are here to help'],
  ['ProductPage', { urlKey: 'onion-shampoo' }, 'Try again', 'Onion Shampoo'],
  ['Cart', {}, 'Refresh', 'Missing Cart Items?'],
])('%s opened without a connection says so once, and loads on another try', async (page, params, retry, content) => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: '/portal/*', kind: 'dropped' });
  const toasts: IToast[] = [];
  mountToastHost({ show: (shown) => void toasts.push(shown) });
  await openScreen(page, params);
  await screen.findByText(retry);
  await app.pass(1000);
  expect(toasts).toEqual([]);

  app.standIn.faults.clear();
  await press(retry);
  await screen.findAllByText(content);
});

const slotsInSight = () => screen.queryAllByTestId(/^appointment(Date|Time)$/).map(({ props }) => props.children);
const TRACKER = {
  type: 'PROGRESS_TRACKER_CONTAINER',
  data: { props: { url: API_URL.GROWTH_LOGS.replace('growth/logs', 'consult/progress-tracker') } },
};

test.each(['CommsHomePage', 'HabitHome'])(
  'an appointment that was moved on %s as the connection went shows its new time once that is back',
  async (page) => {
    const standIn = standInAnswering({
      'growth/home': { tabs: [{ type: 'HabitHome', pageData: { widgets: [TRACKER] } }] },
    });
    const app = await mountApp({ customer: MEERA, standIn });
    await openScreen(page);
    await fireEvent.press((await screen.findAllByTestId('editAppointmentCta'))[0]!);
    await press('Reschedule Appointment');
    await screen.findAllByTestId('slotChip');
    const before = slotsInSight();
    standIn.faults.set({ path: '/portal/*', method: 'GET', kind: 'failing' });
    await fireEvent.press(screen.getAllByTestId('slotChip')[0]!);
    await press('Reschedule');
    await screen.findByText('Your appointment has been rescheduled');
    await screen.findByText(/^This page may be out of date/);
    expect(slotsInSight()).toEqual(before);

    standIn.faults.clear();
    await app.until(() => expect(screen.queryByText(/^This page may be out of date/)).toBeNull());
    expect(slotsInSight()).not.toEqual(before);
  },
);
