import { logError } from '@/core/errors/logError';
import { healthService } from '@/platform/health-sync';
import { whenCustomerLeaves } from '@/session/customer';

import { forgetTreatmentContent } from './content/useTreatmentContentStore';

/** Called at start: both outlast a run, and a customer may leave in one that never opened the habit home. */
export function startHabitHome(): void {
  whenCustomerLeaves(() => forgetTreatmentContent());
  // A log-out doesn't wait for somebody else's server.
  whenCustomerLeaves(() => void healthService.disconnect().catch(logError));
}
