import { MEAL_CARD } from '@/shared/payments/cards';
import type { PaymentMethodEntry, PaymentSection } from '@/shared/payments/engine';
import type { IPaymentInfo } from '@/stores/cart';
import { distinctKeys } from '@/utils/distinctKeys';

import { getPartialCodSections } from './getPartialCodSections';
import { invalidatedSections } from './invalidatedSections';
import type { IEligibility } from './methodRules';
import { prepareSections } from './prepareSections';
import { ORDER_PAGE, PAYMENT_SECTION_TYPES } from './sectionTypes';

const { CARD, COMPOUND, PARTIAL_COD } = PAYMENT_SECTION_TYPES;

/** What a "CARD" row offers. */
export interface ICardOffer {
  savedCards: boolean;
  newCard: boolean;
}

export interface IPageSection {
  /** Stays the section's while others come and go, as when another address is chosen. */
  key: string;
  data: PaymentSection;
  /** One for each row of the section; only "CARD" rows read theirs. */
  cardOffers: readonly ICardOffer[];
}

interface IPage extends IEligibility {
  sections: readonly PaymentSection[];
  paymentType?: string;
  paymentInfo?: IPaymentInfo;
  credSubText?: string;
  savedCards: readonly unknown[];
}

const rowsOf = (section: PaymentSection): readonly PaymentMethodEntry[] =>
  section.sectionType === COMPOUND ? (section.methods ?? []) : [section];

const takesCards = ({ method }: PaymentMethodEntry) => method === CARD;

/** A group's key holds for each of its rows that has none. The card form goes by it. */
const withRowKeys = (section: PaymentSection): PaymentSection =>
  section.methods && section.paymentInfoKey
    ? { ...section, methods: section.methods.map((row) => ({ paymentInfoKey: section.paymentInfoKey, ...row })) }
    : section;

const intoWallet = <Way extends PaymentMethodEntry>(way: Way): Way => ({ ...way, paymentType: 'WALLET' });

/** The page itself tells what its rows pay for. Taken for an order's, a row without its type would pay for the cart. */
const forTopUp = (section: PaymentSection): PaymentSection => ({
  ...intoWallet(section),
  methods: section.methods?.map(intoWallet),
});

/** The saved cards stand once on a page, and their own section leaves a new card to any other row that takes all cards. */
function placed(offered: readonly PaymentSection[]): IPageSection[] {
  const sections = offered.map(withRowKeys);
  const cardRows = sections.flatMap(rowsOf).filter(takesCards);
  const ownSection = sections.find((section) => section.isCard && rowsOf(section).some(takesCards));
  const savedCardsRow = ownSection ? rowsOf(ownSection).find(takesCards) : cardRows[0];
  const isNewCardElsewhere = cardRows.some((row) => row !== savedCardsRow && row.paymentInfoKey !== MEAL_CARD);
  const keys = distinctKeys(sections.map(({ sectionType, method }) => ({ id: `${sectionType}-${method}` })));
  return sections.map((data, index) => ({
    key: keys[index]!,
    data,
    cardOffers: rowsOf(data).map((row) => ({
      savedCards: row === savedCardsRow,
      newCard: row !== savedCardsRow || !ownSection || !isNewCardElsewhere,
    })),
  }));
}

/** What the list draws, and what its sheet for partial cash on delivery does. */
export function pageSections({ sections: sent, paymentType, paymentInfo, credSubText, savedCards, ...facts }: IPage) {
  const isOrder = paymentType === ORDER_PAGE;
  const offered = sent.filter(({ shouldShow }) => shouldShow !== false);
  const sections = isOrder ? prepareSections(offered, { paymentInfo, credSubText }) : offered.map(forTopUp);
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
