import compact from 'es-toolkit/compat/compact';

import type { PaymentMethodEntry, PaymentSection } from '@/shared/payments/engine';

import { filterMethodsOfCompoundSection, type IEligibility, isValidMethod } from './methodRules';
import { PAYMENT_SECTION_TYPES } from './sectionTypes';

const { CARD, COMPOUND } = PAYMENT_SECTION_TYPES;

/** Takes the code, unless the page has it already. Cards may repeat: the saved ones, and a new one. */
function checkEligibility(eligibleMethods: Set<string>, method: string): boolean {
  if (method === CARD) return true;
  if (eligibleMethods.has(method)) return false;
  eligibleMethods.add(method);
  return true;
}

const filterCompoundMethodBasedOnEligibility = (eligibleMethods: Set<string>, methodsToShow: PaymentMethodEntry[]) =>
  methodsToShow.filter(({ method }) => checkEligibility(eligibleMethods, method));

interface IPage extends IEligibility {
  sections?: readonly PaymentSection[];
  savedCards?: readonly unknown[] | null;
}

/** The sections to draw: without what this customer may not use, and with each way of paying once. */
export function invalidatedSections({ sections, savedCards, ...facts }: IPage): PaymentSection[] {
  const eligibleMethods = new Set<string>();
  return compact(sections).flatMap((section) => {
    if (section.isCard && !savedCards?.length && section.methods?.length === 1) return [];
    if (section.sectionType !== COMPOUND) {
      const isKept = isValidMethod({ ...facts, data: section }) && checkEligibility(eligibleMethods, section.method);
      return isKept ? [section] : [];
    }
    const valid = filterMethodsOfCompoundSection({ ...facts, methods: section.methods });
    const methods = filterCompoundMethodBasedOnEligibility(eligibleMethods, valid);
    return methods.length > 0 ? [{ ...section, methods }] : [];
  });
}
