/*
 * Works out the next step toward a prescription's cart from what is known so far, and carries out
 * nothing itself. The caller acts on the step and asks again when its knowledge changes. The
 * checks depend on their order: later ones rely on what those above have ruled out.
 */
import { SCREENS } from '@/core/navigation/screenNames';
import type { IExit } from '@/navigation/hooks';

import {
  NOT_THE_PATIENT,
  parseAppointmentID,
  PRESCRIPTION_UNREADABLE,
  type PrescriptionLookup,
} from '../plan-cart/prescriptionRequest';
import type { IVisitor } from '../useVisitor';

export interface IRxEntry {
  entry: 'link' | 'app';
  scheduleToken: string;
  source?: string;
}

export interface IRxKnowledge extends IRxEntry {
  visitor: IVisitor;
  lookup: PrescriptionLookup;
  rxDataUpdated: boolean;
  hasFailed: boolean;
}

export interface IRxStep {
  needsLogin?: true;
  /** Whose products are to go into the cart. */
  appointmentToAdd?: string;
  exit?: IExit;
}

/** What comes next on the way from a schedule token to the cart of its prescription. An empty step waits. */
export function rxCartStep({
  entry,
  scheduleToken,
  source,
  visitor,
  lookup,
  rxDataUpdated,
  hasFailed,
}: IRxKnowledge): IRxStep {
  const unreadable = { exit: { route: SCREENS.CART, warning: PRESCRIPTION_UNREADABLE } };
  if (!visitor.isKnown) return {};
  // A link asks for the login first, even without a token; the app asks only after a readable
  // prescription has been found.
  if (!visitor.isLoggedIn && entry === 'link') return { needsLogin: true };
  if (!scheduleToken || lookup === 'failed') return unreadable;

  if (lookup === 'pending') return {};
  if (lookup === 'unknown') {
    return { exit: { route: SCREENS.HOME, params: { hydrateUser: true }, warning: NOT_THE_PATIENT } };
  }
  const { referenceNo, userId } = lookup.prescription;
  // `a-b-c` gives `c`, while `a-b` gives no ID and counts as unreadable.
  const appointmentID = parseAppointmentID(referenceNo);
  if (!appointmentID || !userId) return unreadable;

  if (!visitor.isLoggedIn) return { needsLogin: true };
  const isFromApp = entry === 'app';
  if (userId !== visitor.userId) {
    return {
      exit: { route: SCREENS.CART, params: isFromApp ? { appointmentID } : undefined, warning: NOT_THE_PATIENT },
    };
  }
  // Must come before the next check, or a failed add would name the same appointment to add again.
  if (hasFailed) return { exit: { route: SCREENS.CART } };
  if (!rxDataUpdated) return { appointmentToAdd: appointmentID };
  return { exit: { route: SCREENS.RX_CART, params: { scheduleToken, appointmentID, ...(isFromApp && { source }) } } };
}
