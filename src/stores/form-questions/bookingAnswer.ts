import { isUnanswered } from '@/core/http';
import { toast } from '@/core/toast';
import { change, refetchPageInFront } from '@/session/changes';

import { findBookingObstacle } from '../appointments';
import { StepRefusal } from './formRequests';
import type { IArrivingStep } from './step';

const BOOKED = 'Your appointment is booked.';
const UNHEARD = 'We got no answer. Please look at your appointments before you try again.';

/**
 * Sends an answer that books an appointment, in turn with all that changes one. Resolves to nothing when the customer is
 * booked and the next step was lost on its way. Rejects with what the customer is to read.
 */
export async function sendBookingAnswer(
  ask: () => Promise<IArrivingStep>,
  hasBookedBefore: boolean,
): Promise<IArrivingStep | undefined> {
  const last: { step?: IArrivingStep; error: unknown } = { error: new StepRefusal(UNHEARD) };
  function fail(error: unknown): never {
    last.error = error;
    throw error;
  }
  const outcome = await change({
    what: 'appointments',
    async prepare() {
      // Another slot for the same form moves its appointment.
      const obstacle = hasBookedBefore ? undefined : await findBookingObstacle().catch(fail);
      if (obstacle) last.error = new StepRefusal(obstacle);
      return obstacle;
    },
    async request() {
      try {
        last.step = await ask();
        return {};
      } catch (error) {
        if (isUnanswered(error)) throw error;
        if (!(error instanceof StepRefusal)) fail(error);
        last.error = error;
        return { isError: true };
      }
    },
    refetch: refetchPageInFront,
    isMade: async () => (await findBookingObstacle()) !== undefined,
    // The form tells of it.
    failureText: () => '',
    doneText: BOOKED,
  });
  // The next step would have told it, and may not come for a while.
  if (outcome === 'done' && !last.step) toast('success', BOOKED);
  if (outcome === 'done') return last.step;
  throw last.error;
}
