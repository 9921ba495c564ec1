import { CustomerLeftError } from '@/core/errors/CustomerLeftError';
import { isUnanswered } from '@/core/http';
import { watchPage } from '@/core/navigation/navigationRef';
import { toast } from '@/core/toast';
import { change, refetchPageInFront } from '@/session/changes';
import { watchCustomer } from '@/session/customer';

import { findBookingObstacle } from '../appointments';
import { StepRefusal } from './formRequests';
import type { IArrivingStep } from './step';

const BOOKED = 'Your appointment is booked.';
const STILL_TO_BOOK = 'We could not book your appointment yet. Please choose another time.';
const UNHEARD = 'We got no answer. Please look at your appointments before you try again.';

/**
 * Sends an answer that books an appointment, in turn with all that changes one. Resolves to nothing when the customer is
 * booked and the next step was lost on its way. Rejects with what the customer is to read.
 */
export async function sendBookingAnswer(ask: () => Promise<IArrivingStep>): Promise<IArrivingStep | undefined> {
  const isTheirs = watchCustomer();
  const isInForm = watchPage();
  const last: { step?: IArrivingStep; error: unknown } = { error: new StepRefusal(UNHEARD) };
  /** Nobody was free to call right away: nothing is booked, and the form goes on to the slots. */
  const isStillToBook = () => last.step?.question === 'book_slot';
  function fail(error: unknown): never {
    last.error = error;
    throw error;
  }
  const outcome = await change({
    what: 'appointments',
    async prepare() {
      const obstacle = await findBookingObstacle().catch(fail);
      if (obstacle) last.error = new StepRefusal(obstacle);
      return obstacle;
    },
    async request() {
      try {
        last.step = await ask();
        return { isError: isStillToBook() };
      } catch (error) {
        if (isUnanswered(error)) throw error;
        if (!(error instanceof StepRefusal)) fail(error);
        last.error = error;
        return { isError: true };
      }
    },
    refetch: () => (isStillToBook() ? undefined : refetchPageInFront()),
    isMade: async () => (await findBookingObstacle()) !== undefined,
    // Else the form tells of it.
    failureText: () => (isStillToBook() && !isInForm() ? STILL_TO_BOOK : ''),
    doneText: BOOKED,
  });
  if (!isTheirs()) throw new CustomerLeftError();
  // The next step would have told it, and may not come for a while.
  if (outcome === 'done' && !last.step) toast('success', BOOKED);
  if (outcome === 'done' || last.step) return last.step;
  throw last.error;
}
