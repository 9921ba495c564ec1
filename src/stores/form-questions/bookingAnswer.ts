import { compact } from 'es-toolkit';

import { CustomerLeftError } from '@/core/errors/CustomerLeftError';
import { isUnanswered } from '@/core/http';
import { watchPage } from '@/core/navigation/navigationRef';
import { toast } from '@/core/toast';
import { change, inTurn, refetchPageInFront } from '@/session/changes';
import { watchCustomer } from '@/session/customer';

import { type AppointmentCardDetails, listAppointments } from '../appointments';
import { StepRefusal } from './formRequests';
import type { IArrivingStep } from './step';

const BOOKED = 'Your appointment is booked';
const STILL_TO_BOOK = 'We could not book your appointment yet. Please choose another time.';
const UNHEARD = 'We got no answer. Please look at your appointments before you try again.';

type Ask = () => Promise<IArrivingStep>;
/** With a date and a slot, or `immediate` for a call right away. */
export type Booking = Readonly<Record<string, unknown>>;

/** The customer may have other appointments besides. */
const isFor =
  ({ immediate, date, slot }: Booking) =>
  ({ appointmentType, appointmentDate, appointmentTime }: AppointmentCardDetails): boolean =>
    immediate ? appointmentType === 'IA' : appointmentDate === date && appointmentTime === slot;

/** In turn with all that changes an appointment. */
async function book(ask: Ask, booking: Booking, unheard: Set<Booking>): Promise<IArrivingStep | undefined> {
  const isTheirs = watchCustomer();
  const isInForm = watchPage();
  const last: { step?: IArrivingStep; error: unknown } = { error: new StepRefusal(UNHEARD) };
  /** Nobody was free to call right away: nothing is booked, and the form goes on to the slots. */
  const isStillToBook = () => last.step?.question === 'book_slot';
  unheard.add(booking);
  const outcome = await change({
    what: 'appointments',
    async request() {
      try {
        last.step = await ask();
        return { isError: isStillToBook() };
      } catch (error) {
        if (isUnanswered(error)) throw error;
        last.error = error;
        if (!(error instanceof StepRefusal)) throw error;
        return { isError: true };
      }
    },
    refetch: () => (isStillToBook() ? undefined : refetchPageInFront()),
    // The form may have told it meanwhile.
    isMade: async () => (await listAppointments()).some(isFor(booking)) && unheard.has(booking),
    // Else the form tells of it.
    failureText: () => (isStillToBook() && !isInForm() ? STILL_TO_BOOK : ''),
    doneText: `${BOOKED}.`,
  });
  if (!isTheirs()) throw new CustomerLeftError();
  if (outcome === 'done') unheard.clear();
  if (outcome === 'refused') unheard.delete(booking);
  // The next step would have told it, and may not come for a while.
  if (outcome === 'done' && !last.step) toast('success', `${BOOKED}.`);
  if (outcome === 'done' || last.step) return last.step;
  throw last.error;
}

/**
 * Sends an answer, which books an appointment if there is a `booking`. `unheard` keeps what the form has asked for and
 * nobody has answered. That is looked for first, or a second one would stand beside it. Resolves to nothing when the
 * customer is booked and the next step was lost on its way. Rejects with what the customer is to read.
 */
export async function sendAnswer(ask: Ask, unheard: Set<Booking>, booking?: Booking) {
  if (unheard.size > 0) {
    const own = await inTurn('appointments', listAppointments);
    if (!own) throw new CustomerLeftError();
    const booked = own.find((it) => Array.from(unheard).some((asked) => isFor(asked)(it)));
    if (booked) {
      unheard.clear();
      const when = compact([booked.appointmentDate, booked.appointmentTime]).join(', ');
      toast('success', when ? `${BOOKED}: ${when}` : `${BOOKED}.`);
      return undefined;
    }
  }
  return booking ? book(ask, booking, unheard) : ask();
}
