/*
 * Checks that the hook drops the appointment when the customer leaves, both one already shown and
 * one whose request is still running.
 */
import { act, renderHook } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';

import { resetCustomer } from '@/session/customer';

import { useGeAppointmentDetails } from '.';

test('an appointment is forgotten with its customer, also one that is still being asked for', async () => {
  const data = { appointmentId: 'A7', appointmentDetails: { date: '3 March', time: '10:00' } };
  connectCore({ fetch: async () => Response.json({ data }) });
  const { result } = await renderHook(useGeAppointmentDetails);
  const { handleGetAppointmentDetails } = result.current.actions;

  await act(handleGetAppointmentDetails);
  expect(result.current.state).toMatchObject({ appointmentId: 'A7', appointmentExists: true });

  // `late` is started but not awaited before the reset, so the customer leaves in the middle of
  // the request. Awaiting it afterwards gives a late answer its chance to spoil the state.
  await act(async () => {
    const late = handleGetAppointmentDetails();
    await resetCustomer();
    await late;
  });
  expect(result.current.state).toMatchObject({ appointmentId: '', appointmentDate: '', appointmentExists: false });
});
