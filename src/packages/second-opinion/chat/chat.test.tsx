import { act, fireEvent, screen } from '@testing-library/react-native';
import { runningForMeera } from '@testing/consultations';
import { type MountedApp, mountApp } from '@testing/mountApp';
import { format } from 'date-fns/format';
import { Linking } from 'react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { MMKVStorage } from '@/core/storage/MMKVStorage';
import { logoutUser } from '@/session/user';

import { MEERA } from '../../../../backend/data/people.ts';
import { getChatService } from '../session/chatSession';

// Each drawing of a stored message writes its time.
jest.mock('date-fns/format', () => ({ format: jest.fn(() => '4:05 PM') }));

/**
 * The earlier messages are said before the screen opens, so they arrive as history. The
 * consultation brings one of its own: 499 earlier messages make 500.
 */
async function openChat(earlierMessages = 0) {
  const app = await mountApp({ customer: MEERA });
  const { consultationId, doctor } = await runningForMeera(app.standIn);
  for (let count = 1; count <= earlierMessages; count++) doctor.say(`Message ${count}`);
  await act(async () => navigationRef.navigate('SOPatientConsultation', { consultationId }));
  await app.until(() => screen.getAllByText('4:05 PM'));
  return { app, consultationId };
}

const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Type a message'), text);
/**
 * Reads the data given to the list, which also counts rows that aren't drawn.
 */
const listed = (): unknown[] => screen.getByTestId('conversation').props.data;

test('a file of the doctor’s shows by its name, and opens at a press', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const { app, consultationId } = await openChat();
  app.standIn.doctorOf(consultationId).show('file', '/files/diet.pdf');
  await fireEvent.press(await screen.findByText('diet.pdf'));
  expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/^http.+\/files\/diet\.pdf$/));
});

test.each(['failing', 'lost'] as const)('a message whose sending is %s arrives once, after a press', async (kind) => {
  const { app, consultationId } = await openChat();
  await type('  ');
  expect(screen.getByLabelText('Send')).toBeDisabled();

  // Only the first request is hit, so the press on "Not sent" gets through.
  app.standIn.faults.set({ path: '/chat/groups/*', method: 'POST', kind, times: 1 });
  await type('It itches');
  await fireEvent.press(screen.getByLabelText('Send'));
  await fireEvent.press(await screen.findByText('Not sent'));
  await app.until(() => expect(screen.queryByText(/Not sent|Sending/)).toBeNull());
  await app.pass(100);
  // Activity is recorded only after a successful sending, so two attempts leave one record.
  expect(app.standIn.requests.filter(({ path }) => path.endsWith('/activity'))).toHaveLength(1);

  await act(async () => navigationRef.goBack());
  await act(async () => navigationRef.navigate('SOPatientConsultation', { consultationId }));
  // Opened afresh, the chat would show the text twice if the retry had stored a second message, or
  // if the kept copy had outlived the sent one.
  expect(await screen.findAllByText('It itches')).toHaveLength(1);
});

test('messages reach the doctor in the order in which they were sent', async () => {
  const { app, consultationId } = await openChat();
  // Only the first message is slow. Sent side by side, the second would overtake it within these
  // two seconds.
  app.standIn.faults.set({ path: '/chat/groups/*', method: 'POST', kind: 'slow', delay: 2000, times: 1 });
  const answers = ['The left knee', 'No allergies'];
  for (const answer of answers) {
    await type(answer);
    await fireEvent.press(screen.getByLabelText('Send'));
  }
  await app.pass(3000);
  const messages = await getChatService().fetchPreviousMessages(String(consultationId), { limit: 2 });
  expect(messages).toMatchObject(answers.map((text) => ({ text })));
});

test.each<[string, (app: MountedApp) => Promise<unknown>]>([
  ['after a look elsewhere', () => act(async () => navigationRef.goBack())],
  ['when the app starts again', (app) => app.relaunch()],
])('a message that was not sent, and a half-written one, are there again %s', async (_, leave) => {
  const { app, consultationId } = await openChat();
  app.standIn.faults.set({ path: '/chat/groups/*', method: 'POST', kind: 'failing', times: 1 });
  await type('It itches');
  await fireEvent.press(screen.getByLabelText('Send'));
  // Typed after the failed sending, so a message that waits and a draft have to be kept side by
  // side.
  await type('Since Mon');
  await leave(app);
  await app.pass(1000);
  await act(async () => navigationRef.navigate('SOPatientConsultation', { consultationId }));
  expect(await screen.findByDisplayValue('Since Mon')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Not sent'));
  await app.until(() => expect(screen.queryByText(/Not sent|Sending/)).toBeNull());
  screen.getByText('It itches');
});

test('whoever logs out leaves nothing of what they wrote on the phone', async () => {
  const { app } = await openChat();
  // Without `times` the fault stays, so the message is still under way when the customer logs out.
  app.standIn.faults.set({ path: '/chat/groups/*', method: 'POST', kind: 'silent' });
  await type('It itches');
  await fireEvent.press(screen.getByLabelText('Send'));
  await type('It burns');
  const stored = () => MMKVStorage.getString('unsent_messages');
  expect(stored()).toMatch(/It itches.*It burns|It burns.*It itches/);
  await act(logoutUser);
  // Gives the pending sending time to fail. Its late outcome must not write the message back into
  // the emptied store.
  await app.pass(60_000);
  expect(stored()).toBe('{}');
});

test('500 messages come page by page, and neither typing nor the tick draws one again', async () => {
  const { app } = await openChat(499);
  const scrollUp = () => fireEvent(screen.getByTestId('conversation'), 'endReached');
  screen.getByText('Message 499');
  expect(listed()).toHaveLength(30);

  // The first older page fails, and the press on "Try again" has to fetch it without another
  // scroll.
  app.standIn.faults.set({ path: '/chat/groups/*', kind: 'failing', times: 1 });
  await scrollUp();
  await fireEvent.press(await screen.findByText('Try again'));
  // The list grows by 30 from 60 to 480, and each length is awaited before the next scroll. The
  // scroll at 480 brings the last 20, hence the separate check for 500.
  for (let length = 60; length < 500; length += 30) {
    await app.until(() => expect(listed()).toHaveLength(length));
    await scrollUp();
  }
  await app.until(() => expect(listed()).toHaveLength(500));
  await app.pass(1000);

  // Cleared once all pages are in, so any later call means that a message was drawn again.
  jest.mocked(format).mockClear();
  const before = screen.getByRole('timer').props.children;
  await type('Hello');
  await app.pass(3000);
  // Shows that the timer did tick; otherwise the check below would pass without proving anything.
  expect(screen.getByRole('timer').props.children).not.toEqual(before);
  expect(format).not.toHaveBeenCalled();
});
