import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInWith } from '@testing/answering';
import { runningForMeera } from '@testing/consultations';
import { mountApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';

import { navigationRef } from '@/core/navigation/navigationRef';

import { MEERA } from '../../../../backend/data/people.ts';
import { downloadPdf } from '../summary/downloads';

// Replaced by a mock, so that a test can look at the URL handed over without downloading anything.
jest.mock('../summary/downloads');

/**
 * The stack with the menu closed; an open menu would add a route to it.
 */
const IN_CHAT = ['Root', 'SOPatientConsultation'];

/**
 * Starts a session for the customer and waits until the chat reports it as active, since the tests
 * press the menu button of that screen.
 */
async function inChat() {
  const app = await mountApp({ customer: MEERA });
  const { consultationId, doctor } = await runningForMeera(app.standIn);
  await act(async () => navigationRef.navigate('SOPatientConsultation', { consultationId }));
  await app.until(() => screen.getByText('Session active'));
  return { app, consultationId, doctor };
}

const openMenu = () => fireEvent.press(screen.getByLabelText('Consultation menu'));
const choose = async (text: string) => fireEvent.press(await screen.findByText(text));

test('a download leaves the menu open; an end closes it, whether or not it succeeds', async () => {
  const { app, consultationId, doctor } = await inChat();
  // The prescription has to exist before the menu opens, as the options are fetched on opening.
  doctor.prescribe();
  await openMenu();
  await choose('Download prescription');
  expect(downloadPdf).toHaveBeenCalledWith(expect.stringMatching(/^http.+\.pdf$/));

  // Fails just once, so the same choice goes through on the second attempt below.
  app.standIn.faults.set({ path: `/so/consultations/${consultationId}/end`, kind: 'failing', times: 1 });
  await choose('End this session');
  await screen.findByText('Something went wrong. Please try again.');
  // The menu closes after the failure too, which is why it has to be opened again for the next
  // try.
  await app.until(() => expect(app.stack()).toEqual(IN_CHAT));

  await openMenu();
  await choose('End this session');
  await screen.findByText('Your session has ended');
  expect(app.stack()).toEqual(IN_CHAT);
  // One message only: the failed attempt must not have told the doctor that the session is done.
  await app.until(() => expect(doctor.heard()).toMatchObject([{ type: 'PATIENT_SESSION_DONE' }]));
});

test('a menu that can’t be had is asked for again without a word', async () => {
  const { app, consultationId } = await inChat();
  app.standIn.faults.set({ path: `/so/consultations/${consultationId}/menu`, kind: 'failing' });
  await openMenu();
  await screen.findByText('Try again');
  // The failure shows as the retry button alone, without the general error message.
  expect(screen.queryByText(/went wrong/)).toBeNull();
  app.standIn.faults.clear();
  await choose('Try again');
  await screen.findByText('End this session');
});

test('a menu without options holds nothing', async () => {
  const menu = { data: { options: [] } };
  const app = await mountApp({ customer: MEERA, standIn: standInWith({ '/so/consultations/8001/menu': menu }) });
  await openScreen('SOConsultationMenu', { consultationId: 8001 });
  await app.pass(1000);
  // The two ways to close are the only buttons left: no option, and no retry either, since an
  // empty list is not a failure.
  expect(screen.getAllByRole('button')).toEqual([
    screen.getByLabelText('Close'),
    screen.getByLabelText('Close the menu'),
  ]);
});

test("the end of another consultation leaves the open one's record and doctor alone", async () => {
  const { app, doctor } = await inChat();
  // A second running consultation, while the chat on screen and its doctor belong to the first.
  // The menu is opened for the second through the route's parameter.
  const { consultationId } = await runningForMeera(app.standIn);
  await act(async () => navigationRef.navigate('SOConsultationMenu', { consultationId }));
  await choose('End this session');
  await app.until(() => expect(app.stack()).toEqual(IN_CHAT));
  screen.getByText('Session active');
  // The doctor of the open chat must hear nothing about the other session's end.
  expect(doctor.heard()).toEqual([]);
});
