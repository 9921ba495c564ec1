import type { ComponentActionsPerform, ICardSettings, ISavedCardsProps } from '@/shared/payments/cards';
import type { PaymentMethodEntry, PayOptions } from '@/shared/payments/engine';
import type { SavedCard } from '@/stores/checkout';
import type { EligibilityData } from '@/stores/payment-eligibility';

import type { ICardOffer } from './pageSections';

interface IRowActions {
  /** Opens the section or selects the row at `index`, or undoes that. */
  handleAccordionToggle: (index: number, animation: () => void) => void;
  handleOnPay: (options: PayOptions) => void;
  /** Shows the ways to pay the part that is due ahead. */
  openPartialCod: () => void;
  /** Pays once the customer has linked the account. */
  linkLazyPay: (options: PayOptions, otpScreenData: unknown) => void;
  componentActionsPerform: ComponentActionsPerform;
}

/** What every section and row is told of its page. */
export interface ISectionProps {
  index: number;
  isActive: boolean;
  /** The page's. A way of paying an order may cost less. */
  amount?: number | string;
  isPaymentLoading: boolean;
  /** Whether the address allows cash on delivery is being asked. */
  isCodUnsure?: boolean;
  simplBnplData?: EligibilityData['simplData'];
  lazyPayData?: EligibilityData['lazyPayData'];
  cardsState: ICardSettings & { cards: readonly SavedCard[] };
  paymentInfoMethods?: ISavedCardsProps['paymentInfoMethods'];
  /** The rows pay the part ahead of a cash on delivery. */
  partialCodFlow?: boolean;
  actions: IRowActions;
}

export interface ISoloSectionProps extends ISectionProps {
  data: PaymentMethodEntry;
  cardOffer: ICardOffer;
  /** Of a row that stands in a group. `section` is the group's code. */
  group?: { section: string; isCard: boolean; isCardMethodAtIndexZero: boolean; hasOnlyOneMethod: boolean };
  shouldShowBorder?: boolean;
}

/** What a page tells all its sections alike. */
export interface IListProps extends Omit<ISectionProps, 'index' | 'isActive' | 'actions'> {
  actions: Omit<IRowActions, 'handleAccordionToggle'>;
}
