import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { propertiesOf } from '@testing/events';
import { useEffect } from 'react';
import { Pressable } from 'react-native';

import {
  type AppointmentSheetActions,
  type AppointmentSheetOptions,
  BOOKING_FAILED_MESSAGE,
  CART,
  moveAppointment,
  rescheduleBody,
  useGenericAppointmentBottomSheet,
} from '@/stores/appointments';

import { GenericAppointmentBottomSheet } from '.';

const BOOK = 'Book Free Consult';
const times = [{ time: 'Morning', data: { slots: [{ data: '10:00' }, { data: '10:10' }] } }];
const dates = ['Mon', 'Tue'].map((id) => ({ id, times }));
const offer = { selectDoctor: { data: [{}, { selectAvailable: { data: [{}, { data: dates }] } }] } };

const seenActions = jest.fn<void, [AppointmentSheetActions]>();

function Owner({ isIaAvailable, ...options }: AppointmentSheetOptions & { isIaAvailable?: boolean }) {
  const [state, actions] = useGenericAppointmentBottomSheet(options);
  useEffect(() => seenActions(actions), [actions]);
  return (
    <>
      <Pressable testID="open" onPress={actions.onToggleBottomSheet} />
      <GenericAppointmentBottomSheet state={{ ...state, ...(isIaAvailable && { isIaAvailable }) }} actions={actions} />
    </>
  );
}

/** `answers` are by the last word of the address; null stands for a back end that is down. */
async function openSheet(answers: Record<string, object | null> = {}, options: Parameters<typeof Owner>[0] = {}) {
  const all: typeof answers = { 'confirm-appointment': { data: offer }, ...answers };
  const requests: [string, unknown][] = [];
  connectCore({
    async fetch(input, init) {
      const request = new Request(input, init);
      const name = request.url.split('/').at(-1)!;
      requests.push([name, request.method === 'POST' ? await request.json() : undefined]);
      if (all[name] === null) return Response.json({ message: 'Down' }, { status: 400 });
      return Response.json({ status: true, data: {}, ...all[name] });
    },
  });
  const booked = jest.fn();
  await render(<Owner genericAppointmentBookedEvent={booked} {...options} />);
  await fireEvent.press(screen.getByTestId('open'));
  await screen.findByLabelText(/^Language/);
  const sent = (name: string) => requests.filter(([asked]) => asked === name).map(([, body]) => body);
  return { booked, sent, answers: all };
}

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const untilClosed = () => waitFor(() => expect(screen.queryByText(BOOK)).toBeNull());

test('a slot is booked once for two presses; a new date takes the slot back', async () => {
  const { booked, sent } = await openSheet({}, { rxCategories: [''], preSelectedLanguage: 'Hindi' });
  expect(screen.getByRole('button', { name: BOOK })).toBeDisabled();
  await press('10:00');
  await press('Mon');
  await press('Tue');
  expect(screen.getByRole('button', { name: BOOK })).toBeDisabled();

  await press('10:10');
  const { onBookConsultationClick } = seenActions.mock.lastCall![0];
  await act(() => [onBookConsultationClick(), onBookConsultationClick()]);
  await untilClosed();
  expect(sent('book-slot')).toMatchObject([
    { date: 'Tue', slot: '10:10', category: ['is_hc'], language: 'Hindi', immediate: false },
  ]);
  expect(booked).toHaveBeenCalledTimes(1);
});

test.each([
  ['future-appointment', { data: { scheduledAppointAvailable: true } }, 'You already have an existing appointment'],
  ['future-appointment', { data: { pendingOrderAppointmentAvailable: true } }, 'You have pending order appointment'],
  ['future-appointment', null, 'Down'],
])('nothing is booked when %s answers %j', async (name, answer, warning) => {
  const { sent } = await openSheet({ [name]: answer });
  await press('10:00');
  await press(BOOK);
  await screen.findByText(warning);
  expect(sent('book-slot')).toEqual([]);
});

test.each([
  [{ data: { Slot_Full: true } }, 'All Slots are full'],
  [{ status: false }, BOOKING_FAILED_MESSAGE],
  [{ isError: true }, BOOKING_FAILED_MESSAGE],
  [null, 'Down'],
])('a booking answered by %j says so and brings fresh slots', async (answer, warning) => {
  const { booked, sent } = await openSheet({ 'book-slot': answer });
  await press('10:00');
  await press(BOOK);
  await screen.findByText(warning);
  await waitFor(() => expect(sent('confirm-appointment')).toHaveLength(2));
  await screen.findByText('10:00');
  expect(booked).not.toHaveBeenCalled();
  // The reports count what customers read.
  const failures = await propertiesOf('DA Error (LUMO)');
  expect(failures.map(({ errorToast }) => errorToast)).toEqual(answer ? [] : [warning]);
});

test('a slot whose day has gone is not taken for the same slot of another day', async () => {
  const { answers } = await openSheet({ 'book-slot': { data: { Slot_Full: true } } });
  await press('10:00');
  const selectAvailable = { data: [{}, { data: dates.slice(1) }] };
  answers['confirm-appointment'] = { data: { selectDoctor: { data: [{}, { selectAvailable }] } } };
  await press(BOOK);
  await screen.findByText('Tue');
  expect(screen.getByRole('button', { name: BOOK })).toBeDisabled();
});

test('days and times without a free slot are listed, and others chosen in advance', async () => {
  const days = [
    { id: 'Sun', times: [] },
    { id: 'Mon', times: [{ time: 'Night', data: { slots: [] } }, ...times] },
  ];
  const selectAvailable = { data: [{}, { data: days }] };
  await openSheet({ 'confirm-appointment': { data: { selectDoctor: { data: [{}, { selectAvailable }] } } } });
  await screen.findByText('10:00');
  await fireEvent.press(screen.getByLabelText('Time: Morning'));
  await press('Night');
  expect(screen.queryByText('10:00')).toBeNull();
  await fireEvent.press(screen.getByLabelText('Date: Mon'));
  await press('Sun');
  screen.getByLabelText('Time: Not Available');
});

test('an instant call is booked without the slot that was picked before', async () => {
  const { sent } = await openSheet({ 'confirm-appointment': { data: { ...offer, isIAAvailable: true } } });
  await screen.findByText('Talk to a doctor now');
  await fireEvent(screen.getByRole('switch'), 'valueChange', true);
  await press('10:00');
  await fireEvent(screen.getByRole('switch'), 'valueChange', false);
  await press(BOOK);
  await untilClosed();
  expect(sent('book-slot')).toMatchObject([{ immediate: true, date: '', slot: '' }]);
});

test('moving an appointment begins with its slots, and neither checks nor books', async () => {
  const { booked, sent } = await openSheet(
    { 'confirm-appointment': { data: { ...offer, isIAAvailable: true } } },
    { moveAppointment: (choice) => moveAppointment(rescheduleBody({ ...choice, scheduleToken: 'T' })) },
  );
  await press('10:10');
  expect(screen.queryByText(BOOK)).toBeNull();
  await press('Reschedule');
  await waitFor(() => expect(screen.queryByText('Reschedule')).toBeNull());
  expect(sent('reschedule-appointment')).toMatchObject([
    { appointment_date: 'Mon', slot: '10:10', schedule_token: 'T' },
  ]);
  expect([...sent('future-appointment'), ...sent('book-slot')]).toHaveLength(0);
  expect(booked).toHaveBeenCalledTimes(1);
});

test('other categories bring their own slots', async () => {
  const { sent } = await openSheet({}, { rxCategories: ['skin'] });
  await screen.rerender(<Owner rxCategories={['skin']} />);
  await screen.rerender(<Owner rxCategories={['skin', 'pcos']} />);
  await screen.findByText('10:00');
  expect(sent('confirm-appointment')).toMatchObject([{ category: ['skin'] }, { category: ['skin', 'pcos'] }]);
});

test.each([
  [{ Mon: { Morning: [{ data: '10:00' }] } }, { date: 'Mon', slot: '10:00' }],
  [{}, { date: 'Not Available', slot: 'Not Available' }],
])('the cart gets an instant call with a date and a slot, and nothing is booked', async (slots, expected) => {
  const setBookSlotsData = jest.fn();
  const { sent } = await openSheet(
    {},
    { fromScreen: CART, slotsFromExternalSource: slots, isIaAvailable: true, setBookSlotsData },
  );
  await press('Save Changes');
  expect(setBookSlotsData.mock.calls).toEqual([
    [{ ...expected, immediate: true, category: ['is_hc'], language: 'English' }],
  ]);
  expect(screen.queryByText('Save Changes')).toBeNull();
  expect([...sent('confirm-appointment'), ...sent('book-slot')]).toHaveLength(0);
});

test('without a slot the fields open nothing, and a sheet that is opened again asks anew', async () => {
  const { answers } = await openSheet({ 'confirm-appointment': null });
  expect(screen.getByLabelText('Date: Not Available')).toBeDisabled();
  expect(screen.getByLabelText('Time: Not Available')).toBeDisabled();
  answers['confirm-appointment'] = { data: offer };
  await fireEvent.press(screen.getByTestId('open'));
  await fireEvent.press(screen.getByTestId('open'));
  await screen.findByText('10:00');
});
