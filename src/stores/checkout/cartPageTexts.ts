import { CART_CONSULT_TEXTS as TEXTS } from '../cart';

export interface IProgressStep {
  id: number;
  label: string;
  subtext: string;
}

const CART = { id: 0, label: 'Cart', subtext: 'Commit Yourself for a Better You!' };
const ADDRESS = { id: 1, label: 'Address', subtext: "You're One Step Away from a Healthier Body" };
const PAYMENT = { id: 2, label: 'Payment', subtext: 'Congrats, Your Wellness Journey is About to Begin!' };

/** The steps of the checkout for a customer without any address, and for the others. */
export const firstTimeUserProgress: readonly IProgressStep[] = [CART, ADDRESS, PAYMENT];
export const repeatUserProgress: readonly IProgressStep[] = [CART, PAYMENT];

const choices = (...texts: string[]) => texts.map((text, id) => ({ id, text, isSelected: id === 0 }));

export const bookAnAppointmentData = {
  isIA: true,
  title: TEXTS.TALK_TO_DOCTOR_NOW,
  subTitle: TEXTS.IA_NOTE,
  title1: TEXTS.BOOK_AN_APPOINTMENT,
  noteText1: TEXTS.CONSULTATION_START,
  noteText2: TEXTS.ITEMS_SHIPPED,
  consultationCard: {
    title: TEXTS.APPOINTMENT_DETAILS,
    call: 'Type of call',
    language: 'Language',
    typesOfCall: choices(TEXTS.AUDIO_CALL, 'Video Call'),
    languages: choices(TEXTS.ENGLISH, 'Hindi'),
  },
  notFree: TEXTS.NOT_FREE_RIGHT_NOW,
  isScheduleAppointment: false,
  scheduleApppointment: 'Schedule an appointment',
};
