/*
 * Changes delivery addresses while an earlier change is still under way, is refused, or meets a
 * change from another phone. The tests push delays to k.lates just before the request they are
 * meant for, then pass time so that the next step falls inside the delay. Each finishes with end,
 * which logs the back end's addresses beside the app's own store and prints the log.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useAddressStore } from '@/stores/addresses';
import { MEERA } from '../../backend/data/people.ts';
import { openScreen } from '../openScreen';
import { createPhone } from '../phone';
import { look } from '../late/look';
import { start } from './kit';

async function toPayment(k: any) {
  await openScreen('ATCInterstitial', { products: { ZV1006: 1 } });
  await k.pass(2);
  await k.press(screen.getAllByTestId('placeOrderCta')[0]);
  await k.pass(3);
  k.note(`${look().route} ${screen.queryByTestId('deliverTo')?.props.children}`);
}
/**
 * Matches radios whose name ends in six digits, as a pincode does. The list is empty while no such
 * row is on the screen.
 */
const rows = () => screen.queryAllByRole('radio', { name: /\d{6}$/ });
async function pick(k: any, pin: RegExp) {
  await k.press(screen.getByTestId('editDeliveryAddress'));
  await k.pass(0.5);
  const row = rows().find((r) => pin.test(r.props.accessibilityLabel));
  // Without a matching row the pattern itself goes on as text: String(/682/) is "/682/", which the
  // kit logs as NOT FOUND, and the test continues.
  await k.press(row ?? String(pin));
}
async function end(k: any, name: string) {
  // A second phone asks the same back end, so its answer shows what is kept there, whatever the
  // app believes.
  const phone = createPhone(k.standIn); await phone.logIn(MEERA.phoneNumber);
  const { data } = await phone.ask('GET', 'address/V2');
  k.note(`BACK END ${JSON.stringify((data as any).selectedAddressId)} ${JSON.stringify((data as any).address.map((a: any) => [a.id, a.address, a.pincode]))}`);
  k.note(`APP ${JSON.stringify([useAddressStore.getState().selectedAddressId, useAddressStore.getState().isPickOnItsWay])} ${screen.queryByTestId('deliverTo')?.props.children}`);
  // The filter looks at whole lines, so a line also goes when one of these words stands in its
  // body or toast.
  console.log([name, ...k.log.filter((l: string) => !/otp|page\/lazy|user\/data|bottom-island/.test(l))].join('\n'));
}
test('pick other answered late, then first again', async () => {
  const k = await start(MEERA);
  await toPayment(k);
  // The first PUT and the first POST are each held for 15 s; later ones go straight through. The
  // second pick comes 3 + 0.5 = 3.5 s after the first, and the pay buttons are read at 6.5 s, with
  // the first change still held.
  k.lates.push({ path: /address/, method: 'PUT', before: 15, times: 1 }, { path: /address/, method: 'POST', before: 15, times: 1 });
  k.note(rows().map((r) => r.props.accessibilityLabel).join());
  await pick(k, /682/);
  await k.pass(3);
  await pick(k, /560/);
  await k.pass(3);
  k.note(`pay: ${JSON.stringify(screen.queryAllByTestId(/^pay/).map((b) => [b.props.testID, b.props.accessibilityState]))}`);
  await k.pass(20);
  await end(k, 'A1');
});
test('refused first pick while a second waits', async () => {
  const k = await start(MEERA);
  await toPayment(k);
  // With a status the request never reaches the back end. The refusal comes after 4 s, and the
  // second pick at 2 + 0.5 = 2.5 s, so it is made before the first has failed.
  k.lates.push({ path: /address/, method: 'PUT', before: 4, times: 1, status: 400, message: 'That is not possible.' }, { path: /address/, method: 'POST', before: 4, times: 1, status: 400, message: 'That is not possible.' });
  await pick(k, /682/);
  await k.pass(2);
  await pick(k, /560/);
  await k.pass(20);
  await end(k, 'A1b');
});
test('an edit saved late with selectOnSave, and another pick meanwhile', async () => {
  const k = await start(MEERA);
  await toPayment(k);
  await k.press(screen.getByTestId('editDeliveryAddress'));
  await k.pass(0.5);
  const edits = screen.queryAllByTestId('editAddressButton');
  k.note(edits.map((e) => e.props.accessibilityLabel).join());
  await k.press(edits.find((e) => /682|Kochi|Canal/.test(e.props.accessibilityLabel)) ?? edits.at(-1));
  await k.pass(1);
  await fireEvent.changeText(screen.getByLabelText('Address'), '9 Canal Road');
  // The save lands after 14 s. Save is pressed again at 9 s and the other row at 9 + 1 + 0.5 =
  // 10.5 s, so the edit reaches the back end 3.5 s after that pick.
  k.lates.push({ path: /address\/V2/, method: 'PUT', before: 14, times: 1 }, { path: /address\/V2/, method: 'POST', before: 14, times: 1 });
  await k.press('Save');
  await k.pass(9);
  k.note(`texts ${k.texts().slice(0, 200)}`);
  await k.press('Save');
  await act(async () => navigationRef.goBack());
  await k.pass(1);
  await pick(k, /560/);
  await k.pass(20);
  await end(k, 'A2');
});
test('a slow save, and on to the payment', async () => {
  const k = await start(MEERA);
  await openScreen('ATCInterstitial', { products: { ZV1006: 1 } });
  await k.pass(2);
  await openScreen('MyProfileAddress');
  await k.pass(2);
  await k.press(screen.getAllByTestId('editAddressButton')[0]);
  await k.pass(1);
  await fireEvent.changeText(screen.getByLabelText('Address'), '9 Canal Road');
  // At 40 s the save outlasts the whole way to the payment, which is read at 11 + 1 + 2 + 5 = 19
  // s. The last wait of 30 s brings it to 49 s, so the log's end shows the state after the save
  // has landed.
  k.lates.push({ path: /address\/V2/, method: 'PUT', before: 40, times: 1 }, { path: /address\/V2/, method: 'POST', before: 40, times: 1 });
  await k.press('Save');
  await k.pass(11);
  await act(async () => navigationRef.goBack());
  await k.pass(1);
  k.note(`book: ${k.texts().slice(0, 300)}`);
  await openScreen('Cart');
  await k.pass(2);
  await k.press(screen.getAllByTestId('placeOrderCta')[0]);
  await k.pass(5);
  k.note(`then: ${k.texts().slice(0, 300)}`);
  await k.pass(30);
  await end(k, 'A3');
});
test('a refused address, the book changed elsewhere the book was changed on another phone', async () => {
  const k = await start(MEERA);
  await openScreen('MyProfileAddress');
  await k.pass(2);
  await k.press('Add New Address');
  await k.pass(1);
  await fireEvent.changeText(screen.getByLabelText('Name'), 'Meera Nair');
  await fireEvent.changeText(screen.getByLabelText('Address'), '5 New Road');
  await fireEvent.changeText(screen.getByLabelText('Pincode'), '560001');
  await k.pass(3);
  // Logs in ahead, so that its own PUT can follow the press on Save at once. The delay below is
  // used up by the first PUT that matches, which is why Save has to be pressed before this phone
  // asks.
  const phone = createPhone(k.standIn); await phone.logIn(MEERA.phoneNumber);
  k.lates.push({ path: /address\/V2/, before: 3, times: 1, method: 'PUT', status: 503, message: 'Unavailable' });
  await k.press('Save');
  k.note(JSON.stringify(await phone.ask('PUT', 'address/V2', { fullName: 'Other', address: '7 Other', pincode: '560001', city: 'Bengaluru', state: 'Karnataka', phoneNumber: '9000000000' })).slice(0, 100));
  await k.pass(20);
  await end(k, 'A4');
});
