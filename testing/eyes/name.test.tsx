/*
 * Saves a new first name while the answer is late, refused or silent, then saves another one and
 * leaves the page. The log shows whether a modal covers the form in between, and at the end the
 * name at the back end beside the one in the app's store.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useRawUserStore } from '@/session/user';
import { MEERA } from '../../backend/data/people.ts';
import { openScreen } from '../openScreen';
import { createPhone } from '../phone';
import { start } from './kit';
const isCovered = () => screen.queryAllByTestId('modal').length;
test.each([['late', { before: 25 }], ['refused late', { before: 25, status: 400, message: 'That name is too long.' }], ['silent', { after: 300 }]])('%s', async (name, late) => {
  const k = await start(MEERA);
  await openScreen('MyProfileEdit'); await k.pass(1);
  // The first POST alone is held. Save is pressed again at 3 + 6 = 9 s and "Tara" is saved at 10
  // s, so a request with "Tara" can arrive before the one with "Neha", which waits until 25 s.
  k.lates.push({ path: /portal\/user$/, method: 'POST', times: 1, ...late });
  await fireEvent.changeText(screen.getByLabelText('First Name'), 'Neha');
  await k.press('Save'); await k.pass(3);
  k.note(`covered ${isCovered()} ${k.texts().slice(0, 200)}`);
  await k.pass(6);
  k.note(`covered ${isCovered()} ${k.texts().slice(0, 200)}`);
  await k.press('Save'); await k.pass(1);
  // The form may be gone by now, so a missing field is skipped.
  const field = screen.queryByLabelText('First Name');
  if (field) { await fireEvent.changeText(field, 'Tara'); await k.press('Save'); }
  await k.pass(5);
  await act(async () => navigationRef.goBack());
  await k.pass(80);
  const phone = createPhone(k.standIn); await phone.logIn(MEERA.phoneNumber);
  const { data } = await phone.ask('GET', 'user');
  k.note(`BACK END ${(data as any).firstName} APP ${useRawUserStore.getState().user.firstName}`);
  console.log([name, ...k.log.filter((l: string) => !/otp|page\/lazy|user\/data|bottom-island/.test(l))].join('\n'));
});
