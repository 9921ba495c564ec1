import type { ConsultationCardData } from '@/shared/appointments/BookAppointmentCardCart';

const LANGUAGES = ['English', 'Hindi', 'Telugu', 'Tamil', 'Malayalam', 'Marathi', 'Bengali', 'Kannada'];

/** The languages that the doctors speak. */
export const LANGUAGE_DATA = LANGUAGES.map((text, place) => ({ id: String(place + 1), text }));

/** The texts of the instant call. */
export const iAData = {
  consultationCard: {
    isIA: true,
    title: 'Take a doctor consultation call',
    subTitle: 'Doctors are available within the next few minutes',
    consultationCard: {
      title: 'Your Doctor is ready now for the consultation call',
      call: 'Select type of call',
      language: 'Select language',
      typesOfCall: [{ id: 'audio', text: 'Audio' }],
      languages: LANGUAGE_DATA,
    },
    notFree: 'Not free right now',
    isScheduleAppointment: false,
    scheduleApppointment: 'Schedule Appointment',
  } satisfies ConsultationCardData & { isIA: boolean },
};
