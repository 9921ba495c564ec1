import type { PaymentSection } from '@/shared/payments/engine';
import type { IPaymentInfo } from '@/stores/cart';

import { getPartialCodSections } from './getPartialCodSections';
import { invalidatedSections } from './invalidatedSections';
import type { IEligibility } from './methodRules';
import { prepareSections } from './prepareSections';
import { ORDER_PAGE, PAYMENT_SECTION_TYPES } from './sectionTypes';

const { CARD, COMPOUND, PARTIAL_COD } = PAYMENT_SECTION_TYPES;

/** What the "CARD" rows of a section offer. */
export interface ICardOffer {
  savedCards: boolean;
  newCard: boolean;
}

export interface IPageSection {
  /** Stays the section's while others come and go, as when another address is chosen. */
  key: string;
  data: PaymentSection;
  cardOffer: ICardOffer;
}

interface IPage extends IEligibility {
  sections: readonly PaymentSection[];
  paymentType?: string;
  paymentInfo?: IPaymentInfo;
  credSubText?: string;
  savedCards: readonly unknown[];
}

const takesCards = (section: PaymentSection) =>
  (section.sectionType === COMPOUND ? (section.methods ?? []) : [section]).some(({ method }) => method === CARD);

/** Each kind with its place among its like: the name stays while others come and go. */
export const steadyKeys = (kinds: readonly string[]): string[] =>
  kinds.map((kind, index) => `${kind}-${kinds.slice(0, index).filter((earlier) => earlier === kind).length}`);

/** The saved cards stand once on a page, and their own section leaves a new card to any other that takes cards. */
function placed(sections: readonly PaymentSection[]): IPageSection[] {
  const forCards = sections.filter(takesCards);
  const forSavedCards = forCards.find(({ isCard }) => isCard) ?? forCards[0];
  const keys = steadyKeys(sections.map(({ sectionType, method }) => `${sectionType}-${method}`));
  return sections.map((data, index) => ({
    key: keys[index]!,
    data,
    cardOffer: {
      savedCards: data === forSavedCards,
      newCard: !(data === forSavedCards && data.isCard && forCards.length > 1),
    },
  }));
}

/** What the list draws, and what its sheet for partial cash on delivery does. */
export function pageSections({ sections: sent, paymentType, paymentInfo, credSubText, savedCards, ...facts }: IPage) {
  const isOrder = paymentType === ORDER_PAGE;
  const offered = sent.filter(({ shouldShow }) => shouldShow !== false);
  const sections = isOrder ? prepareSections(offered, { paymentInfo, credSubText }) : offered;
  // Without its amount, the part paid ahead would be the whole order.
  const partialCodSections =
    isOrder && paymentInfo?.[PARTIAL_COD]?.partialAmount
      ? getPartialCodSections({
          ...facts,
          sections,
          paymentType,
          paymentInfo,
          amount: facts.parentAmount,
          savedCardsData: savedCards,
        })
      : [];
  const hidePartialCod = partialCodSections.length === 0;
  return {
    sections: placed(invalidatedSections({ ...facts, sections, savedCards, hidePartialCod })),
    partialCodSections: placed(partialCodSections),
  };
}
