/*
 * Prepares the sections for the partial payment sheet. On the order's page these are copies of the
 * UPI groups, changed to charge the part due now; on other pages the sections go through as they
 * are. In both cases invalidatedSections then drops what this customer can't use and any repeats.
 */
import type { PaymentMethodEntry, PaymentSection } from '@/shared/payments/engine';
import type { IPaymentInfo } from '@/stores/cart';

import { invalidatedSections } from './invalidatedSections';
import type { IEligibility } from './methodRules';
import { ORDER_PAGE, PAYMENT_SECTION_TYPES } from './sectionTypes';

const { COMPOUND, PARTIAL_COD, SOLO, UPI } = PAYMENT_SECTION_TYPES;

interface IPage extends Omit<IEligibility, 'parentAmount'> {
  sections: readonly PaymentSection[];
  paymentType?: string;
  paymentInfo?: IPaymentInfo;
  amount?: number | string;
  savedCardsData?: readonly unknown[] | null;
}

/**
 * Copies groups and entries instead of changing them, because the page draws from the same
 * sections. With a partialAmount of 99, each method's own amount becomes 99, which amountOf
 * prefers to the page's amount unless the method is of the WALLET type.
 */
function upiGroupsPayingAhead(sections: readonly PaymentSection[], paymentInfo?: IPaymentInfo): PaymentSection[] {
  // The last solo entry for partial payment lends its paymentInfo to the groups and methods.
  // Without such an entry, they keep their own.
  const details = sections.findLast((it) => it.sectionType === SOLO && it.method === PARTIAL_COD)?.paymentInfo;
  const payingAhead = (entry: PaymentMethodEntry): PaymentMethodEntry => ({
    ...entry,
    paymentData: { ...entry.paymentData, amount: paymentInfo?.[PARTIAL_COD]?.partialAmount ?? '' },
    paymentInfo: details ?? entry.paymentInfo,
  });
  return sections
    .filter(({ sectionType, method }) => sectionType === COMPOUND && method === UPI)
    .map((group) => ({
      ...group,
      paymentInfoKey: PARTIAL_COD,
      paymentInfo: details ?? group.paymentInfo,
      methods: paymentInfo ? group.methods?.map(payingAhead) : group.methods,
    }));
}

/** The ways to pay the part that is due ahead of a cash on delivery. */
export function getPartialCodSections({ sections, paymentType, paymentInfo, amount, savedCardsData, ...facts }: IPage) {
  if (facts.hidePartialCod) return [];
  return invalidatedSections({
    ...facts,
    sections: paymentType === ORDER_PAGE ? upiGroupsPayingAhead(sections, paymentInfo) : sections,
    parentAmount: amount,
    savedCards: savedCardsData,
  });
}
