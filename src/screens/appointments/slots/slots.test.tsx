/*
 * Runs the slot picker and the three booking hooks against a scripted back end. Each test fills
 * `answers` before it renders. The fake fetch takes its replies from there, records request bodies
 * in `asked`, and the toast host records texts in `toasts`. The first group presses visible texts
 * and checks what the host component is handed. The second sends the same five answers through a
 * booking, a move and an instant call, so that all three read them alike.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen, waitFor, within } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { propertiesOf } from '@testing/events';
import { BackHandler } from 'react-native';

import { mountToastHost } from '@/core/toast';
import { useRawUserStore } from '@/session/user';
import { BOOKING_FAILED_MESSAGE } from '@/stores/appointments';
import { EVENT_MAP } from '@/utils/analytics';

import { SlotsComponent, useBookSlotsData, useRescheduleAppointment } from '.';
import { useInitialAssessment } from './useInitialAssessment';

/** The back end's, in their order. The last one stays; it is down where there is none. */
let answers: (object | undefined)[];
/**
 * These arrays are closed over by the fake fetch and the toast host, so they are emptied in place
 * before each test and not replaced.
 */
const asked: unknown[] = [];
const toasts: string[] = [];
mountToastHost({ show: ({ text1 }) => void toasts.push(text1) });

beforeEach(() => {
  asked.length = 0;
  toasts.length = 0;
  connectCore({
    async fetch(input, init) {
      // The body is read as JSON, so a request without a JSON body would reject here before any
      // answer is taken.
      asked.push(await new Request(input, init).json());
      // With two answers left the first is taken off the list, and a sole answer is reused for
      // every later request. An `undefined` entry becomes a 503 with an empty body.
      const answer = answers.length > 1 ? answers.shift() : answers[0];
      return answer ? Response.json(answer) : new Response('', { status: 503 });
    },
  });
});

/**
 * The id serves as the label too, so a test can press a window or slot by the same text that it
 * expects in the choice.
 */
const window = (id: string, ...slots: string[]) => ({
  id,
  time: id,
  data: { slots: slots.map((slot) => ({ id: slot, data: slot })) },
});
const day = (id: string, ...times: object[]) => ({ id, text: id, times });
/**
 * The two doctors nest their dates differently: the first directly under `data`, the second inside
 * the second item of `data`. The numeric id 7 is expected back as the string '7'. Sun and Sat have
 * no time windows, so `chooseDoctor` leaves them out and Fri and Mon come first.
 */
const DOCTORS = [
  { id: 7, title: 'Dr. Rao', selectAvailable: { data: [day('Sun'), day('Fri', window('noon', '12:00'))] } },
  {
    id: 'scheduleWithAnyExpert',
    title: 'Any expert',
    selectAvailable: {
      data: [
        {},
        {
          data: [
            day('Sat'),
            day('Mon', window('early', '8:00', '8:10'), window('late', '18:00', '18:10')),
            day('Tue', window('early', '8:20'), window('late', '18:20')),
          ],
        },
      ],
    },
  },
];
const slotsAnswer = (isIAAvailable = false) => ({ data: { isIAAvailable, selectDoctor: { data: DOCTORS } } });

describe('the slots', () => {
  const setSlotsDetails = jest.fn();
  const press = async (text: string) => fireEvent.press(await screen.findByText(text));

  test('hand their host a whole choice after every pick', async () => {
    answers = [slotsAnswer(true)];
    await render(<SlotsComponent setSlotsDetails={setSlotsDetails} />);
    // The steps build on each other, so their order matters. Tue has a 'late' window as well, yet
    // after '18:10' a tap on Tue expects 'early' and '8:20': a new date drops the time and slot
    // picked under the old one. The language survives that change.
    const steps: [string, object][] = [
      ['Dr. Rao', { doctorId: '7', date: 'Fri', time: 'noon', slot: '12:00', language: '', isIA: false }],
      ['Any expert', { doctorId: '', date: 'Mon', time: 'early', slot: '8:00', buttonVisible: false }],
      ['Tamil', { slot: '8:00', language: 'Tamil', buttonVisible: true }],
      ['late', { date: 'Mon', time: 'late', slot: '18:00', buttonVisible: false }],
      ['18:10', { time: 'late', slot: '18:10' }],
      ['Tue', { date: 'Tue', time: 'early', slot: '8:20', language: 'Tamil' }],
    ];
    for (const [pick, details] of steps) {
      await press(pick);
      expect(setSlotsDetails).toHaveBeenLastCalledWith(expect.objectContaining(details));
    }
    expect(screen.queryByText('Sat')).toBeNull();
    const changes = await propertiesOf(EVENT_MAP.SLOT_CHANGED);
    // Six presses are expected to leave five events, so not every press reports a change.
    expect(changes).toHaveLength(5);
    expect(changes.at(-1)).toEqual({ Slot_Selected: 'Tue, early, 8:20', Category: 'Hair', Source: 'DA' });
  });

  test('say so where a time window has none left', async () => {
    // The date does have a window, so it stays in the list, but that window holds no slots. The
    // first doctor in the answer is empty and has no id, which makes `chooseDoctor` use the
    // second.
    const selectAvailable = { data: [{}, { data: [day('Mon', window('early'))] }] };
    answers = [{ data: { selectDoctor: { data: [{}, { selectAvailable }] } } }];
    await render(<SlotsComponent />);
    expect(await screen.findByText('No slots available!')).toBeOnTheScreen();
  });

  test('come at a second try, behind the instant call, whose language stays', async () => {
    // The first request gets a 503, which brings up the retry button, and the second gets the
    // slots.
    answers = [undefined, slotsAnswer(true)];
    await render(<SlotsComponent shouldDisplayIA setSlotsDetails={setSlotsDetails} />);
    await press('Try again');
    // Two radios are checked at this point. The second is the language, which starts as English
    // before anything is picked.
    const [, language] = await screen.findAllByRole('radio', { checked: true });
    within(language!).getByText('English');
    await press('Hindi');
    expect(setSlotsDetails).toHaveBeenLastCalledWith(expect.objectContaining({ isIA: true, language: 'Hindi' }));
    await press('Not free right now');
    // Leaving the instant call keeps Hindi and falls back to the first free slot of the first
    // doctor, Friday at 12:00.
    expect(setSlotsDetails).toHaveBeenLastCalledWith(
      expect.objectContaining({ isIA: false, language: 'Hindi', slot: '12:00' }),
    );
  });

  test.each([true, false])('take the back button while their screen has the focus: %j', async (isFocused) => {
    answers = [slotsAnswer()];
    const listen = jest.spyOn(BackHandler, 'addEventListener');
    // A minimal navigation object, with just the members this test needs. The answer offers no
    // instant call, so `useSlotsBack` is expected to navigate to the root screen and not to go
    // back.
    const navigation = { isFocused: () => isFocused, addListener: () => () => {}, navigate: jest.fn() };
    await render(
      <NavigationContext value={navigation as never}>
        <SlotsComponent />
      </NavigationContext>,
    );
    await screen.findByText('Fri');
    // The back key is simulated by calling the handler given as second argument to each recorded
    // `addEventListener`. Without the focus, none of them may navigate.
    for (const [, onPress] of listen.mock.calls) onPress({} as never);
    expect(navigation.navigate.mock.calls).toEqual(isFocused ? [['Root', { screen: 'SecondOpinion' }]] : []);
  });
});

// The columns are a name, the back end's answer, whether it counts as an error, and the message
// kept in the outcome. A false `status` is an error even when the data holds an id, and a full
// slot is an error even though its `status` is true.
describe.each([
  ['accepted', { status: true, data: { id: 'A1' } }, false, ''],
  ['accepted without data', { status: true }, false, ''],
  ['full', { status: true, data: { Slot_Full: true } }, true, 'All Slots are full'],
  ['refused', { status: false, data: { id: 'A1' } }, true, ''],
  ['down', undefined, true, ''],
])('a request that is %s', (_, answer, isError, message) => {
  // An error leaves no data. The answer is read only in the other case, so the missing answer of
  // the 'down' row is never used.
  const outcome = { data: isError ? null : expect.objectContaining(answer!), message, isError };
  beforeEach(() => {
    answers = [answer];
  });

  test('as a booking', async () => {
    const [phone, email] = ['9000000000', 'meera@example.com'];
    const meera = { id: '7', phoneNumber: phone, email, firstName: 'Meera', lastName: 'Nair' };
    useRawUserStore.getState().updateUserStore({ user: meera });
    const { result } = await renderHook(useBookSlotsData);
    await act(() => result.current.actions.bookSlotsData({ language: '', doctorId: '12', isIA: true }));
    // The empty language becomes English, the missing date becomes an empty string, and `doctorId`
    // and `isIA` arrive as `doctor_id` and `immediate`. Matching against an array of one also
    // proves that a single request was sent.
    const choice = { language: 'English', doctor_id: '12', immediate: true, date: '' };
    expect(asked).toMatchObject([{ ...choice, user_id: '7', phone, email, patient_name: 'Meera Nair' }]);
    expect(result.current.state).toEqual({ bookData: outcome, isBookSlotInProgress: false });
  });

  test('as a move', async () => {
    const { result } = await renderHook(useRescheduleAppointment);
    await act(() => result.current.actions.rescheduleAppointment());
    expect(result.current.state).toEqual({ rescheduleAppointmentData: outcome, isRescheduleInProgress: false });
  });

  test('as an instant call', async () => {
    const owner = { setScheduleAppointmentData: jest.fn(), setAppointResConfirmVisible: jest.fn() };
    const { result } = await renderHook(useInitialAssessment);
    await act(async () => result.current.actions.onNextClickedAppointmentConfirm(owner));
    // The handler returns nothing to wait for, so the end of the booking is seen by its loading
    // flag.
    await waitFor(() => expect(result.current.state.isLoadingBookSlot).toBe(false));
    // Rows without a message of their own fall back to the general failure text.
    expect(toasts).toEqual(isError ? [message || BOOKING_FAILED_MESSAGE] : []);
    expect(owner.setAppointResConfirmVisible).toHaveBeenCalledTimes(isError ? 0 : 1);
  });
});
