import { act, renderHook } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { takeEvents } from '@testing/events';

import { resetCustomer } from '@/session/customer';
import { AppointmentDetailsProvider, useAppointmentDetails } from '@/stores/appointments';
import { EVENT_MAP } from '@/utils/analytics';

import { useChosenSlot } from './useChosenSlot';
import { useFutureAppointment } from './useFutureAppointment';
import { useGeAppointmentDetailsNew } from './useGeAppointmentDetailsNew';
import { useSTBAnalytics } from './useSTBAnalytics';

const answerWith = (data: object, status = 200) =>
  connectCore({ fetch: async () => Response.json({ isError: status > 200, data }, { status }) });

const BOOKED = { scheduledAppointAvailable: true, appointmentDetails: { date: '2 January', time: '10:00' } };
const PENDING = {
  pendingOrderAppointmentAvailable: true,
  pendingOrderAppointment: { appointmentId: 'A-12-345', scheduleToken: 'token', slotStartTime: '16:00' },
};
const SEEN = [EVENT_MAP.PENDING_ORDER_APPOINTMENT_SEEN, { 'Appointment id': 'A-12-345', Category: 'Hair', Status: '' }];

test.each([
  [
    'a booked one comes first',
    { ...PENDING, ...BOOKED },
    { category: ['hair'], appointmentSource: 'DA', appointmentTime: '10:00', appointmentExists: true },
    [],
  ],
  [
    'one that an order waits for can always be moved',
    { ...PENDING, showReschedule: false },
    {
      category: ['Hair'],
      appointmentSource: 'O',
      appointmentTime: '16:00',
      showReschedule: true,
      appointmentExists: false,
    },
    [SEEN],
  ],
])('%s', async (_, answer, details, events) => {
  answerWith(answer);
  const { result } = await renderHook(useGeAppointmentDetailsNew);
  await act(() => result.current.actions.handleGetAppointmentDetails());
  expect(result.current.state).toMatchObject({ ...details, isFutureAppointmentLoading: false });
  expect(await takeEvents()).toEqual(events);
});

test.each([
  [{ ...PENDING, pendingOrderAppointment: {} }, 200, { appointmentData: {} }],
  [{}, 500, undefined],
])('an answer without an appointment leaves the known one: %j, %i', async (answer, status, outcome) => {
  answerWith(BOOKED);
  const { result } = await renderHook(useGeAppointmentDetailsNew);
  await act(() => result.current.actions.handleGetAppointmentDetails());
  answerWith(answer, status);
  expect(await act(() => result.current.actions.handleGetAppointmentDetails())).toEqual(outcome);
  expect(result.current.state).toMatchObject({ appointmentDate: '2 January', isFutureAppointmentLoading: false });
});

test.each([
  [PENDING, { scheduleToken: 'token', appointmentId: '345', appointmentDetails: {} }],
  [
    { ...BOOKED, data: { schedule_token: 'new', id: 77 } },
    { scheduleToken: 'new', appointmentId: '77' },
  ],
])('the app learns of the appointment, and forgets it when the customer leaves: case %#', async (answer, known) => {
  answerWith(answer);
  const { result } = await renderHook(
    () => {
      const appointment = useFutureAppointment();
      useChosenSlot({ isSlotChosen: false, isLoggedIn: true, ...appointment });
      return { ...appointment, context: useAppointmentDetails().state };
    },
    { wrapper: AppointmentDetailsProvider },
  );
  await act(() => result.current.getFutureappointmentDetails());
  expect(result.current.context).toEqual({ ...known, isAppointmentAvailable: true });
  await act(resetCustomer);
  expect(result.current.context).toMatchObject({ scheduleToken: '', appointmentId: '', isAppointmentAvailable: false });
});

test('a failed booking is reported without its request, which holds the login', async () => {
  const { result } = await renderHook(() => useSTBAnalytics({ title: 'Oil', urlKey: 'oil', category: 'hair' }));
  const response = { status: 409, data: { message: 'Slot taken' }, config: { headers: { tljwt: 'secret' } } };
  result.current.actions.onSwipeConsultationBookedError(false, { date: 'Mon', time: '10', slot: 'Morning' }, response);
  expect(await takeEvents()).toContainEqual([
    EVENT_MAP.SWIPE_APPOINMENT_ERROR,
    {
      'Product Name': 'Oil',
      'Product id': 'oil',
      Category: 'hair',
      Page: 'PDP',
      'IA Booked': false,
      'Slot selected': 'Mon, 10, Morning',
      'Error response': { status: 409, message: 'Slot taken' },
    },
  ]);
});
