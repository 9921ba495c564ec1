import { act, fireEvent, screen } from '@testing-library/react-native';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { createStandIn } from '@testing/standIn';

import { navigationRef } from '@/core/navigation/navigationRef';
import { mixpanel } from '@/platform/marketing/mixpanel';
import { logoutUser } from '@/session/user';

import { ROHAN } from '../../../../backend/data/people.ts';
import { bookConsultation } from '../shell/data/booking';
import { postSO } from '../shell/data/soClient';
import { closedEntryCta } from './entryActions';

const LIST = '/so/consultations';
const DOCTOR = 'Dr. Kavita Iyer';

const openChats = () => act(async () => navigationRef.navigate('SecondOpinion', { screen: 'chat' }));
/**
 * Compares the whole path, so that a rating, which goes to a longer path below this one, is not
 * counted as a load.
 */
const loads = ({ standIn }: MountedApp) => standIn.requests.filter((it) => it.path === LIST && it.method === 'GET');

/** Rohan has no consultation but this one. */
async function withConsultation(standIn = createStandIn()) {
  const app = await mountApp({ customer: ROHAN, standIn });
  // The patient comes first, because the booking needs the id from this answer.
  const { data } = await postSO('so/patients', { name: 'Rohan', gender: 'male', age: 30, weight: 70 });
  const booking = await bookConsultation(7003, (data as { id: number }).id, 99, undefined, undefined, {});
  return { app, id: Number(booking.data.consultationId) };
}

test('an active consultation opens, and is past once the customer returns after its end', async () => {
  const { app, id } = await withConsultation();
  await openChats();
  await screen.findByText('Active Sessions');
  expect(screen.queryByText('Past Sessions')).toBeNull();
  screen.getByText(new Date().toDateString());
  await fireEvent.press(screen.getByText(DOCTOR));
  expect(app.route()).toMatchObject({ name: 'SOPatientConsultation', params: { consultationId: id } });

  // The consultation ends while its own screen covers the list, so the list has to load again on
  // the way back to move the entry.
  app.standIn.doctorOf(id).decline();
  await act(async () => navigationRef.goBack());
  await screen.findByText('Past Sessions');
  expect(screen.queryByText('Active Sessions')).toBeNull();
});

test('a rating shows at once and is stored, and a failed refresh keeps the list without a word', async () => {
  const track = jest.spyOn(mixpanel, 'track');
  const { app, id } = await withConsultation();
  // A rating belongs to an entry of the closed list, so the doctor has to take the session to its
  // end first, in this order.
  for (const deed of ['accept', 'start', 'end'] as const) app.standIn.doctorOf(id)[deed]();
  await openChats();
  // The second press finds the 2 already in the entry, which makes it 'Updated' where the first
  // was 'Inserted'.
  for (const name of ['Rate 2 of 5', 'Rate 4 of 5']) {
    await fireEvent.press(await screen.findByLabelText(name));
    screen.getByRole('radio', { name, checked: true });
  }
  await app.pass(500);
  expect(track.mock.calls.filter(([name]) => name.includes('Feedback Rating')).map(([, told]) => told)).toMatchObject([
    { rating: 2, actionType: 'Inserted', entryPoint: 'consultList' },
    { rating: 4, actionType: 'Updated' },
  ]);

  app.standIn.faults.set({ path: LIST, kind: 'failing', times: 1 });
  // Opening the list was load 1, so the failing refresh makes 2 and the good one 3, with no
  // further load in the 20 seconds after either. The 4 survives the first because a failure leaves
  // the lists alone, and the second because it was stored.
  for (const count of [2, 3]) {
    await act(async () => screen.getByTestId('consultations').props.refreshControl.props.onRefresh());
    await app.pass(20_000);
    expect(loads(app)).toHaveLength(count);
    expect(screen.queryByText(/out of date/)).toBeNull();
    screen.getByRole('radio', { name: 'Rate 4 of 5', checked: true });
  }
});

test('a rating that is not stored says so, and is gone with the next load', async () => {
  const { app, id } = await withConsultation();
  for (const deed of ['accept', 'start', 'end'] as const) app.standIn.doctorOf(id)[deed]();
  app.standIn.faults.set({ path: `${LIST}/${id}/rating`, kind: 'failing' });
  await openChats();
  await fireEvent.press(await screen.findByLabelText('Rate 2 of 5'));
  expect(await screen.findByText(/^Something went wrong/)).toBeOnTheScreen();
  await act(async () => screen.getByTestId('consultations').props.refreshControl.props.onRefresh());
  // The 2 was drawn before its answer came. The reload replaces the lists with what the back end
  // holds, and there the entry has no rating.
  await app.until(() => screen.getByRole('radio', { name: 'Rate 2 of 5', checked: false }));
});

test('a list that failed to load is never called empty', async () => {
  const app = await mountApp();
  // Just one load fails, so the retry gets the real list, which is empty.
  app.standIn.faults.set({ path: LIST, kind: 'failing', times: 1 });
  await openChats();
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText('No active chats')).toBeNull();
  await fireEvent.press(retry);
  await screen.findByText('No active chats');
});

test("the next customer never sees the last one's list, even when their own fails", async () => {
  const { app } = await withConsultation(createStandIn('YL'));
  await openChats();
  await screen.findByText(DOCTOR);
  // With the next load failing as well, nothing would overwrite the old list, so it must have been
  // cleared when the customer left.
  app.standIn.faults.set({ path: LIST, kind: 'failing' });
  await act(async () => void logoutUser());
  await app.pass(2000);
  // Hidden elements count too, as a screen that stays mounted behind another could still hold the
  // name.
  expect(screen.queryByText(DOCTOR, { includeHiddenElements: true })).toBeNull();
});

test('a past consultation without an action of its own opens its web page', () => {
  expect(closedEntryCta({ id: 12 }).actionData).toEqual({
    path: 'WebPage',
    forLumo: true,
    url: '/consultation-summary/12?showMenu=true',
    showHeader: false,
  });
});
