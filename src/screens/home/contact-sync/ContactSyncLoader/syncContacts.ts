import { logError } from '@/core/errors/logError';
import { readFailure } from '@/core/http';
import { watchCustomer } from '@/session/customer';
import { storeSyncedContacts } from '@/stores/synced-contacts';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import type { ISyncedContact } from '@/utils/contacts';

import { uploadContacts } from '../contactRequests';

/** Keeps those who are customers. Nothing when the comparison failed. */
export async function syncContacts(contacts: readonly ISyncedContact[], source: string) {
  const isCustomerStillHere = watchCustomer();
  try {
    const answer = await uploadContacts(contacts);
    if (isCustomerStillHere()) await storeSyncedContacts(answer);
    const { numberOfContacts: customerCount } = answer;
    analytics.trigger(EVENT_MAP.TRUST_CARD_SYNC, { action: 'complete', customerCount, source });
    return answer;
  } catch (error) {
    // Of the error only its text: the rest holds the request with all contacts.
    const errorMessage = readFailure(error).message;
    analytics.trigger(EVENT_MAP.TRUST_CARD_SYNC, { action: 'error in sync', errorMessage, source });
    logError(error, { context: 'syncContacts' });
    return undefined;
  }
}
