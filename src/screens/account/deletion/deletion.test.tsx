import { act, fireEvent, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';

import { checkIsLoggedIn } from '@/session/user';
import { useGenericBottomSheetStore } from '@/stores/overlays';
import { EVENT_MAP } from '@/utils/analytics';

import { MEERA } from '../../../../backend/data/people.ts';
import { isReasonGiven } from './deletionFlow';

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const openSheet = () =>
  act(async () =>
    useGenericBottomSheetStore
      .getState()
      .setBottomSheetEnable({ isEnable: true, data: { type: 'OPEN_DELETE_ACCOUNT_BOTTOMSHEET' } }),
  );
const deletions = ({ standIn }: MountedApp) => standIn.requests.filter(({ path }) => path === '/portal/user/v2');

test.each([
  [null, null, false],
  ['PRIVACY', 'PRIVACY', true],
  ['OTHER', 'OTHER', false],
  ['OTHER', '', false],
  ['OTHER', 'x', true],
])('the reason %s with the note %j is enough: %s', (value, deleteNote, isEnough) => {
  expect(isReasonGiven({ value, deleteNote })).toBe(isEnough);
});

test('the typed reason reaches back end and reports, once, and only after the typed confirmation', async () => {
  const app = await mountApp({ customer: MEERA });
  await openSheet();
  await press('Delete Anyway');
  await press('Other');
  await fireEvent.changeText(screen.getByLabelText('Tell us more'), 'Moving abroad');
  await press('Other');
  await press('Continue');
  const button = screen.getByLabelText('Delete My Account');
  expect(button).toBeDisabled();
  await fireEvent.changeText(screen.getByLabelText('Type DELETE'), 'delete');
  app.standIn.faults.set({ path: '/portal/user/v2', kind: 'slow', delay: 500 });
  await fireEvent.press(button);
  await fireEvent.press(button);

  await screen.findByText('Account Deleted SuccessFully');
  expect(checkIsLoggedIn()).toBe(false);
  expect(deletions(app)).toMatchObject([{ body: { data: { reasonOfDeletion: 'OTHER', message: 'Moving abroad' } } }]);
  const { phoneNumber } = MEERA;
  const reason = { Message: 'Moving abroad', 'Reason of deletion': 'OTHER', phoneNumber };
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

test('the sheet closes for who keeps the account, and with the reason when its steps fail', async () => {
  const app = await mountApp({ customer: MEERA });
  await openSheet();
  await press('Keep My Account');
  expect(screen.queryByTestId('modal')).toBeNull();

  app.standIn.faults.set({ path: '/portal/user/delete-question', kind: 'failing' });
  await openSheet();
  await screen.findByText('Something went wrong. Please try again later.');
  expect(screen.queryByTestId('modal')).toBeNull();
});
