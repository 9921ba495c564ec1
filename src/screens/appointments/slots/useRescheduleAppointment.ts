import { useState } from 'react';

import { logError } from '@/core/errors/logError';
import type { IAnswer } from '@/core/http';
import { useHomePageRefetch } from '@/stores/app-utilities';
import {
  bookedAppointment,
  type ConsultOutcome,
  type IMove,
  requestReschedule,
  type RescheduleAppointmentRequest,
  rescheduleBody,
  tellAppointmentMoved,
  useAppointmentDetails,
  usePendingAppointmentAnalytics,
} from '@/stores/appointments';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { type BookingOutcome, NO_OUTCOME, toBookingOutcome } from './bookingOutcome';
import { useBusy } from './useBusy';

/** The reports count every answer, whatever it says, and all of them under hair. */
function reportAnswer({ data }: IAnswer, appointmentId?: string): void {
  const { appointmentDate = '', slotStartTime = '', slotEndTime = '' } = bookedAppointment(data) ?? {};
  analytics.push({ appointmentId });
  analytics.trigger(EVENT_MAP.APPOINTMENT_RESCHEDULED, {
    Category: 'hair',
    Language: '',
    IA: false,
    Slot_Selected: `${appointmentDate},  ${slotStartTime} to ${slotEndTime}`,
  });
}

function useRescheduleAppointmentAPI() {
  const { appointmentId } = useAppointmentDetails().state;
  const [response, setResponse] = useState<Partial<IAnswer>>({});
  const [isLoading, whileLoading] = useBusy();

  /** Resolves to nothing after a failure. */
  const rescheduleAppointment = (body: RescheduleAppointmentRequest): Promise<ConsultOutcome | undefined> =>
    whileLoading(requestReschedule(body)).then(
      (outcome) => {
        setResponse(outcome.answer);
        reportAnswer(outcome.answer, appointmentId);
        return outcome;
      },
      (error: unknown): undefined => {
        logError(error);
      },
    );

  return [{ response, isLoading }, { rescheduleAppointment }] as const;
}

/** Moves an appointment to what `SlotsComponent` has handed to its host. */
export function useRescheduleAppointment() {
  const { appointmentDetails: details } = useAppointmentDetails().state;
  const [{ isLoading: isRescheduleInProgress }, api] = useRescheduleAppointmentAPI();
  const { onRescheduleConfirm } = usePendingAppointmentAnalytics().actions;
  const { setHomeRefetch } = useHomePageRefetch();
  const [rescheduleAppointmentData, setData] = useState(NO_OUTCOME);

  async function rescheduleAppointment(move: IMove = {}): Promise<BookingOutcome> {
    const body = rescheduleBody(move);
    const outcome = toBookingOutcome(await api.rescheduleAppointment(body));
    setData(outcome);
    if (outcome.isError) return outcome;

    if (details?.pendingOrderAppointmentAvailable) {
      const category = details.pendingOrderAppointment?.category ?? '';
      onRescheduleConfirm(category, body.language, body.immediate, body.appointment_date, body.slot);
    }
    setHomeRefetch(true);
    tellAppointmentMoved();
    return outcome;
  }

  return { state: { rescheduleAppointmentData, isRescheduleInProgress }, actions: { rescheduleAppointment } };
}
