/*
 * Deletes Meera's account while the request for it is late or lost, and logs what the app shows
 * and whether it still counts as logged in. Each case sets its delay in the kit, goes through the
 * sheet with toDelete, then closes it, visits two screens and prints its log.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { checkIsLoggedIn } from '@/session/user';
import { useGenericBottomSheetStore } from '@/stores/overlays';
import { MEERA } from '../../backend/data/people.ts';
import { openScreen } from '../openScreen';
import { start } from './kit';

async function toDelete(k: any) {
  await openScreen('MyProfile');
  await k.pass(1);
  await act(async () => useGenericBottomSheetStore.getState().setBottomSheetEnable({ isEnable: true, data: { type: 'OPEN_DELETE_ACCOUNT_BOTTOMSHEET' } }));
  await k.pass(1);
  for (const s of ['Delete Anyway', 'Other']) { await k.press(s); await k.pass(1); }
  await fireEvent.changeText(screen.getByLabelText('Tell us more'), 'Moving');
  await k.press('Continue');
  await fireEvent.changeText(screen.getByLabelText('Type DELETE'), 'delete');
  await k.press(screen.getByLabelText('Delete My Account'));
}
// None of these gives a number of times, so repeats of the request are held up as well. A cut
// request has already taken effect; just its answer is lost.
test.each([
  ['answered after 25 s, effect at once', { path: /user\/v2$/, after: 25 }],
  ['effect after 25 s', { path: /user\/v2$/, before: 25 }],
  ['lost, and look-ups lost for 15 s', { path: /user\/v2$/, cut: true }],
  ['never answered', { path: /user\/v2$/, after: 300 }],
])('%s', async (name, late) => {
  const k = await start(MEERA);
  k.lates.push(late as any);
  if (name.startsWith('lost')) k.lates.push({ path: /portal\/user$/, after: 0, cut: true, times: 2, method: 'GET' });
  await toDelete(k);
  await k.pass(12);
  k.note('closes the sheet');
  const modal = screen.queryByTestId('modal');
  if (modal) await fireEvent(modal, 'requestClose');
  await k.pass(1);
  await openScreen('MyProfileAddress');
  await k.pass(3);
  await openScreen('MyProfileOrder');
  await k.pass(3);
  // The waits since the last press add up to 12 + 1 + 3 + 3 = 19 s, so a delay of 25 s is still
  // running here. After the next 100 s it is over, but one of 300 s is not.
  k.note(`logged in ${checkIsLoggedIn()}`);
  await k.pass(100);
  k.note(`logged in ${checkIsLoggedIn()} ${k.texts().slice(0, 300)}`);
  console.log([name, ...k.log].join('\n'));
});
