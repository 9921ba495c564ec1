import { act, fireEvent, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';
import { createStandIn } from '@testing/standIn';

import { checkIsLoggedIn } from '@/session/user';
import { useGenericBottomSheetStore } from '@/stores/overlays';
import { EVENT_MAP } from '@/utils/analytics';

import { MEERA } from '../../../../backend/data/people.ts';
import { isReasonGiven } from './deletionFlow';

/**
 * findByText waits for the text, so a button can be pressed that appears after a load.
 */
const press = async (text: string) => fireEvent.press(await screen.findByText(text));
/**
 * Opens the sheet through its store instead of a tap; the async act lets the updates that follow
 * settle.
 */
const openSheet = () =>
  act(async () =>
    useGenericBottomSheetStore
      .getState()
      .setBottomSheetEnable({ isEnable: true, data: { type: 'OPEN_DELETE_ACCOUNT_BOTTOMSHEET' } }),
  );
/**
 * The number of these requests shows whether a second press got through.
 */
const deletions = ({ standIn }: MountedApp) => standIn.requests.filter(({ path }) => path === '/portal/user/v2');

// The columns are value, note and expected result. For OTHER the note must be the customer's own:
// an empty one, or one that is still "OTHER", isn't enough.
test.each([
  [null, null, false],
  ['PRIVACY', 'PRIVACY', true],
  ['OTHER', 'OTHER', false],
  ['OTHER', '', false],
  ['OTHER', 'x', true],
])('the reason %s with the note %j is enough: %s', (value, deleteNote, isEnough) => {
  expect(isReasonGiven({ value, deleteNote })).toBe(isEnough);
});

/**
 * Stops at the second step with the note typed, so that the tests go on from there in their own
 * way.
 */
async function giveReason(): Promise<void> {
  await openSheet();
  await press('Delete Anyway');
  await press('Other');
  await fireEvent.changeText(screen.getByLabelText('Tell us more'), 'Moving abroad');
}

test('the typed reason reaches back end and reports, once, and only after the typed confirmation', async () => {
  const app = await mountApp({ customer: MEERA });
  await giveReason();
  // Choosing the same reason again must not clear the note; the request below still has to carry
  // "Moving abroad".
  await press('Other');
  await press('Continue');
  const button = screen.getByLabelText('Delete My Account');
  expect(button).toBeDisabled();
  // Small letters are enough, since the field turns them into capitals.
  await fireEvent.changeText(screen.getByLabelText('Type DELETE'), 'delete');
  // The answer takes 500 ms, so the second press falls while the first request is still open.
  app.standIn.faults.set({ path: '/portal/user/v2', kind: 'slow', delay: 500 });
  await fireEvent.press(button);
  await fireEvent.press(button);

  await screen.findByText('Account Deleted SuccessFully');
  await screen.findByText('Your account is deleted');
  expect(checkIsLoggedIn()).toBe(false);
  // toMatchObject also compares the length of an array, so a second request would fail here.
  expect(deletions(app)).toMatchObject([{ body: { data: { reasonOfDeletion: 'OTHER', message: 'Moving abroad' } } }]);
  const { phoneNumber } = MEERA;
  const reason = { Message: 'Moving abroad', 'Reason of deletion': 'OTHER', phoneNumber };
  // The pattern keeps names that start with Delete Profile, Delete Reason, Delete Conf or
  // Deletion, and toEqual then fixes their order and number.
  expect((await takeEvents()).filter(([name]) => /^Delet(e (Profile|Reason|Conf)|ion)/.test(name))).toEqual([
    [
      EVENT_MAP.DELETE_PROFILE_CLICKED,
      { 'Wallet balance': '₹250', 'Saved addresses': expect.any(String), phoneNumber },
    ],
    [EVENT_MAP.DELETE_REASON_VIEWED, { phoneNumber }],
    [EVENT_MAP.DELETE_CONFIRMATION_VIEWED, reason],
    [EVENT_MAP.DELETION_CONFIRM, reason],
  ]);
});

test('who goes on before the deletion is answered reads of it, not of a lapsed login', async () => {
  const standIn = createStandIn();
  // Taken before the replacement below; read inside it, standIn.fetch would be the wrapper,
  // calling itself without end.
  const { fetch } = standIn;
  // The account is gone at once, and the answer comes late.
  standIn.fetch = async (input, init) => {
    const url = input instanceof Request ? input.url : String(input);
    const answer = await fetch(input, init);
    // Holds the finished answer back for 20 seconds; requests to other paths don't wait.
    if (url.endsWith('/user/v2')) await new Promise((resolve) => setTimeout(resolve, 20_000));
    return answer;
  };
  const app = await mountApp({ customer: MEERA, standIn });
  await giveReason();
  await press('Continue');
  await fireEvent.changeText(screen.getByLabelText('Type DELETE'), 'delete');
  await fireEvent.press(screen.getByLabelText('Delete My Account'));
  // These 11 seconds and the 2 below make 13, short of the 20 that the answer takes. The 8 after
  // that make 21 and let it in.
  await app.pass(11_000);
  await fireEvent(screen.getByTestId('modal'), 'requestClose');
  await openScreen('MyProfileOrder');
  await app.pass(2000);
  expect([checkIsLoggedIn(), screen.queryByText('Please login again.')]).toEqual([true, null]);
  await app.pass(8000);
  screen.getByText('Account Deleted SuccessFully');
  // The logout has now happened, but the closed sheet no longer shows its last text.
  expect([checkIsLoggedIn(), screen.queryByText('Your account is deleted')]).toEqual([false, null]);
});

test('the sheet closes for who keeps the account, and with the reason when its steps fail', async () => {
  const app = await mountApp({ customer: MEERA });
  await openSheet();
  await press('Keep My Account');
  expect(screen.queryByTestId('modal')).toBeNull();

  // Set after the first opening, which needs its steps to load.
  app.standIn.faults.set({ path: '/portal/user/delete-question', kind: 'failing' });
  await openSheet();
  await screen.findByText('Something went wrong. Please try again later.');
  expect(screen.queryByTestId('modal')).toBeNull();
});
