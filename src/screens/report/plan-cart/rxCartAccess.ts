import type { IVisitor } from '../useVisitor';
import type { PrescriptionLookup } from './prescriptionRequest';

/** A link can open the cart of a prescription with any token, and no interstitial has looked at it. */
export function rxCartAccess(
  visitor: IVisitor,
  scheduleToken: string,
  lookup: PrescriptionLookup,
): 'wait' | 'fail' | 'show' | 'refuse' {
  if (!visitor.isLoggedIn) return 'wait';
  if (!scheduleToken) return 'show';
  if (lookup === 'failed') return 'fail';
  if (lookup === 'pending') return 'wait';
  if (lookup !== 'unknown' && lookup.prescription.userId === visitor.userId) return 'show';
  return visitor.isKnown ? 'refuse' : 'wait';
}
