/*
 * Checks that the three consultation contexts return to their first state when the customer is
 * reset. It mounts all providers together, changes each through its actions, and compares the
 * states before and after `resetCustomer`.
 */
import { act, renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, use } from 'react';

import { resetCustomer } from '@/session/customer';

import {
  AppointmentDetailsProvider,
  IA_QuestionsContext,
  IA_QuestionsProvider,
  IAContext,
  IAProvider,
  useAppointmentDetails,
} from '.';

const wrapper = ({ children }: PropsWithChildren) => (
  <IA_QuestionsProvider>
    <IAProvider>
      <AppointmentDetailsProvider>{children}</AppointmentDetailsProvider>
    </IAProvider>
  </IA_QuestionsProvider>
);

/**
 * The order here is the order of the expected states below.
 */
const useContexts = () => [useAppointmentDetails(), use(IAContext), use(IA_QuestionsContext)!] as const;

test('nothing of a consultation is left for the next customer', async () => {
  const { result } = await renderHook(useContexts, { wrapper });
  const states = () => result.current.map(({ state }) => state);
  const atFirst = states();
  const [appointment, instantCall, questions] = result.current;
  await act(() => {
    appointment.actions.setAppointmentDetails({ scheduleToken: 'T' });
    // The updater form builds on the call just before it, so `scheduleToken` is kept beside
    // `appointmentId`.
    appointment.actions.setAppointmentDetails((known) => ({ ...known, appointmentId: '7' }));
    instantCall.actions.setIsIAAvailable(true);
    questions.actions.setSelectedOptions({ notFreeRightNow: true });
  });
  // Without this check the last comparison would also pass if the actions had changed nothing.
  expect(states()).toMatchObject([
    { isAppointmentAvailable: true },
    { isIAAvailable: true },
    { selectedOptions: { notFreeRightNow: true } },
  ]);

  await act(() => resetCustomer());
  expect(states()).toEqual(atFirst);
});
