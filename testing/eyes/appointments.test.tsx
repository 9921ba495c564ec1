/*
 * Cancels, moves and books appointments while the request for it is late, lost or refused, and
 * tries again before the first attempt is settled. Slots are picked by their place among the
 * chips, and the clock starts at a fixed noon. Presses on things that aren't there are logged
 * instead of ending the test, so the printed log tells how far the customer got. At the end the
 * appointments at the back end stand beside the app's texts.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ISHA, KAVYA } from '../../backend/data/people.ts';
import { PRODUCTS } from '../../backend/data/products.ts';
import { openScreen } from '../openScreen';
import { createPhone } from '../phone';
import { withField } from '../withField';
import { look } from '../late/look';
import { start } from './kit';

/**
 * Noon at +05:30 is 06:30 UTC, so the start doesn't depend on the time zone of the machine.
 */
const NOON = new Date('2026-08-12T12:00:00+05:30');
/**
 * Takes the first product with isRx. If there were none, the destructuring would throw while the
 * tests load.
 */
const { urlKey } = PRODUCTS.ZV.find(({ isRx }) => isRx)!;
/**
 * The person has to be the customer the test started with, or the appointments of someone else are
 * logged. Bookings therefore pass KAVYA.
 */
async function end(k: any, name: string, person = ISHA) {
  const phone = createPhone(k.standIn); await phone.logIn(person.phoneNumber);
  const { data } = await phone.ask('GET', 'user/content');
  k.note(`BACK END ${withField('appointmentTime', data).map((a: any) => `${a.appointmentDate} ${a.appointmentTime}`).join()}`);
  k.note(`APP ${k.texts().slice(0, 500)}`);
  console.log([name, ...k.log.filter((l: string) => !/otp|page\/lazy|user\/data|bottom-island/.test(l))].join('\n'));
}
const chips = () => screen.queryAllByTestId('slotChip');
test('cancel: slow, closed, opened again', async () => {
  const k = await start(ISHA, { now: NOON });
  await openScreen('CommsHomePage'); await k.pass(3);
  k.note(k.texts().slice(0, 300));
  await k.press(screen.queryAllByTestId('editAppointmentCta')[0] ?? 'none'); await k.pass(0.5);
  await k.press('Cancel Appointment'); await k.pass(1.5);
  // The cancellation lands after 25 s. The page is read at 1 + 12 + 1 = 14 s, before that, and
  // again after 20 + 3 s more, at 37 s.
  k.lates.push({ path: /consult\/cancel/, before: 25, times: 1 });
  await k.press(screen.queryAllByText(/^Yes, cancel( it)?$/i).at(-1)); await k.pass(1);
  k.note(k.texts().slice(0, 300));
  await k.pass(12);
  await openScreen('CommsHomePage'); await k.pass(1);
  k.note(k.texts().slice(0, 300));
  await openScreen('MyProfile'); await k.pass(20);
  await openScreen('CommsHomePage'); await k.pass(3);
  await end(k, 'cancel');
});

/**
 * Logs the buttons that are busy or disabled, as [] when there are none. It shows whether the app
 * lets the customer press again while a request is out.
 */
const sight = (k: any) => k.note(`busy ${JSON.stringify(screen.queryAllByRole('button').filter((b) => b.props.accessibilityState?.busy || b.props.accessibilityState?.disabled || b.props['aria-busy']).map((b) => b.props.accessibilityLabel ?? b.props.testID))}`);
test.each([['late', { before: 25 }], ['refused late', { before: 25, status: 400 }]])('move %s, then the other appointment', async (name, late) => {
  const k = await start(ISHA, { now: NOON });
  await openScreen('CommsHomePage'); await k.pass(3);
  const move = async (which: number, i: number) => {
    await k.press(screen.queryAllByTestId('editAppointmentCta')[which] ?? 'none'); await k.pass(0.5);
    await k.press('Reschedule Appointment'); await k.pass(2);
    const c = chips(); k.note(`${c.length} chips`);
    // Without a chip at this place nothing is chosen, yet the confirm button is still pressed. The
    // pattern picks out texts with an M, such as those with AM or PM.
    if (c[i]) { await k.press(c[i]); k.note(`slot ${within(c[i]).queryAllByText(/M/).map((t) => t.props.children).join()}`); }
    await k.pass(0.5);
    const b = screen.queryAllByRole('button', { name: /^(Book Free Consult|Reschedule|Next)$/ });
    await k.press(b.at(-1) ?? 'no button'); await k.pass(1);
  };
  // Just the first request is held. The second confirmation comes at 1 + 11 + 1 + 3 = 16 s, so a
  // request sent then gets through before the first, which is settled at 25 s.
  k.lates.push({ path: /consult\/resch/, times: 1, ...late });
  await move(0, 2);
  sight(k);
  await k.pass(11);
  sight(k);
  const modal = screen.queryByTestId('modal'); if (modal) { k.note('closes'); await fireEvent(modal, 'requestClose'); }
  await k.pass(1);
  await move(0, 1);
  k.note(k.texts().slice(0, 260));
  sight(k);
  await k.pass(90);
  await end(k, `move ${name}`);
});
// "lost" and "silent" are booked at once, but their answers are cut or 300 s away. "late" is
// booked after 25 s, and "dropped" gets its 503 after 30 s without reaching the back end. The
// second confirmation falls at 12 + 1 + 2 + 0.5 = 15.5 s.
test.each([['late', { before: 25 }], ['lost', { cut: true }], ['silent', { after: 300 }], ['dropped', { before: 30, status: 503 }]])('booking %s', async (name, late) => {
  const k = await start(KAVYA, { now: NOON });
  await openScreen('ProductPage', { urlKey }); await k.pass(3);
  // The event isn't awaited, so the test can go on while whatever it sets off waits for an answer.
  const swipe = async () => { const b = screen.queryAllByTestId('SwipeButton').at(-1); k.note(`swipes ${!!b}`); if (b) await act(async () => void fireEvent(b, 'swipeSuccess')); };
  await swipe(); await k.pass(2);
  k.lates.push({ path: /consult\/book/, times: 1, ...late });
  const c = chips(); k.note(`${c.length} chips`);
  await k.press(c[1] ?? 'no chip'); await k.pass(0.5);
  const confirm = async () => k.press(screen.queryAllByRole('button', { name: /^(Book Free Consult|Reschedule|Next)$/ }).at(-1) ?? 'no button');
  await confirm(); await k.pass(12);
  sight(k);
  const modal = screen.queryByTestId('modal'); if (modal) { k.note('closes'); await fireEvent(modal, 'requestClose'); }
  await k.pass(1);
  await swipe(); await k.pass(2);
  await k.press(chips()[0] ?? 'no chip'); await k.pass(0.5);
  await confirm(); await k.pass(1);
  k.note(k.texts().slice(0, 260));
  await k.pass(90);
  await end(k, `book ${name}`, KAVYA);
});
