/*
 * Runs the instant call's steps. Each handler merges its answer into the shared question context,
 * and confirming also books the appointment. An accepted booking is handed to the calling screen,
 * which then shows its confirmation, and the home page is told to refetch. Other results end in a
 * toast.
 */
import { use, useEffect, useState } from 'react';

import { toast } from '@/core/toast';
import { useHomePageRefetch } from '@/stores/app-utilities';
import {
  type BookedAppointment,
  BOOKING_FAILED_MESSAGE,
  IA_QuestionsContext,
  SLOTS_FULL_MESSAGE,
} from '@/stores/appointments';

import { iAData } from './iAData';
import { type IBooking, useBookAppointment } from './useBookAppointment';

const CONFIGURATION_DELAY = 500;
const SCHEDULE_APPOINTMENT = 'SCHEDULE_APPOINTMENT';

interface ISelectedAppointment {
  payloadData?: IBooking;
  setScheduleAppointmentData: (booked: { fromScreen: string; data: BookedAppointment }) => void;
  setAppointResConfirmVisible: () => void;
}

/** Leads through an instant appointment: keeps the customer's answers, and books what they confirm. */
export function useInitialAssessment() {
  const questions = use(IA_QuestionsContext);
  const [, { bookAppointment }] = useBookAppointment();
  const { setHomeRefetch } = useHomePageRefetch();
  const [initialData, setInitialData] = useState<typeof iAData>();
  // Separate from the flag of `useBookAppointment`, because the setter is handed out and callers
  // may change it too.
  const [isLoadingBookSlot, setIsLoadingBookSlot] = useState(false);
  const [appointmentID, setAppointmentID] = useState('');

  // The configuration appears half a second after mounting. Clearing the timer keeps it from
  // setting state once the component is gone.
  useEffect(() => {
    const timer = setTimeout(() => setInitialData(iAData), CONFIGURATION_DELAY);
    return () => clearTimeout(timer);
  }, []);

  // Merges into the latest options by an updater, so two answers kept in quick succession do not
  // overwrite each other. Without a provider nothing is kept.
  const keep = (answer: object) => questions?.actions.setSelectedOptions((earlier) => ({ ...earlier, ...answer }));

  function onNextClickedScheduleAppointment(preferredCallLanguage: unknown): void {
    keep({ preferredCallLanguage });
  }

  function onNextClickedNotFreeRightNow(notFreeRightNow: unknown): void {
    keep({ notFreeRightNow });
  }

  async function book(screen: ISelectedAppointment): Promise<void> {
    const outcome = await bookAppointment(screen.payloadData);
    if (outcome?.kind === 'accepted') {
      setAppointmentID(outcome.appointment.id ?? '');
      // The data goes to the screen before the confirmation is opened, so that it has something to
      // show.
      screen.setScheduleAppointmentData({ fromScreen: SCHEDULE_APPOINTMENT, data: outcome.appointment });
      screen.setAppointResConfirmVisible();
      setHomeRefetch(true);
    } else {
      // A failed request gives `undefined`, which gets the general message like any other kind
      // that is neither accepted nor full.
      toast('warning', outcome?.kind === 'slotFull' ? SLOTS_FULL_MESSAGE : BOOKING_FAILED_MESSAGE);
    }
  }

  // Returns at once and lets the booking run on. Callers follow it through `isLoadingBookSlot`,
  // which is lowered however the booking ends.
  function onNextClickedAppointmentConfirm(selectedAppointment: ISelectedAppointment): void {
    setIsLoadingBookSlot(true);
    keep({ selectedAppointment });
    void book(selectedAppointment)
      .catch(() => toast('warning', BOOKING_FAILED_MESSAGE))
      .finally(() => setIsLoadingBookSlot(false));
  }

  return {
    state: { initialData, isLoadingBookSlot, appointmentID },
    actions: {
      onNextClickedAppointmentConfirm,
      onNextClickedNotFreeRightNow,
      onNextClickedScheduleAppointment,
      setIsLoadingBookSlot,
    },
  };
}
