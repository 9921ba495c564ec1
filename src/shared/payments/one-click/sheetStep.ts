import type { CartRecord } from '@/stores/cart';
import { holdsOnePieceOf, type IAddition } from '@/stores/one-click';

import type { IOrderSummary } from './shapes';

export interface ISheetFacts {
  addition?: IAddition;
  isCartBusy: boolean;
  cart: Pick<CartRecord, 'products' | 'byokProducts'>;
  /** Of the cart's latest answer. */
  summary?: Pick<IOrderSummary, 'paymentSummary'>;
  isRx: boolean;
  isCheckingPrescription: boolean;
  prescriptionAvailable?: boolean;
  hasPayment: boolean;
  /** Of those that tell how the customer may pay. */
  isAwaitingAnswers: boolean;
}

/** "awaitPayment" is a wait with a time limit; the others end with their requests. */
export type SheetStep = 'wait' | 'awaitPayment' | 'offer' | 'close' | 'openCart';

/** What an open sheet does. Nobody is offered to pay for what they haven't seen. */
export function stepOfSheet(facts: ISheetFacts): SheetStep {
  const { addition, summary } = facts;
  if (addition?.outcome === 'failed') return 'close';
  if (addition?.outcome === 'pending' || facts.isCartBusy) return 'wait';
  if (!addition || !summary || !holdsOnePieceOf(addition.sku, facts.cart)) return 'openCart';
  if (facts.isRx && facts.prescriptionAvailable === undefined)
    return facts.isCheckingPrescription ? 'wait' : 'openCart';
  if (summary.paymentSummary.totalPayableAmount === 0) return 'offer';
  if (facts.isAwaitingAnswers) return 'awaitPayment';
  return facts.hasPayment ? 'offer' : 'openCart';
}
