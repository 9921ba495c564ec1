import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';

import { flag, record, table } from '@/core/shape';
import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useSavedCardsConfig } from '@/shared/payments/cards';
import {
  type IPaymentOptions,
  paymentSections,
  type PayOptions,
  setbackTexts,
  useIsPayingClosed,
  usePaymentV2,
} from '@/shared/payments/engine';
import { useCart } from '@/stores/cart';
import { ensureSavedCards, useSavedCards } from '@/stores/checkout';

import type { IEligibility } from './methodRules';
import { pageSections } from './pageSections';
import { PartialCodSheet } from './PartialCodSheet';
import { paymentFailedData, PaymentFailModal } from './PaymentFailModal';
import { SectionList } from './SectionList';
import { generateStyles } from './sections.styles';
import { ORDER_PAGE, PAYMENT_SECTION_TYPES } from './sectionTypes';
import type { IListProps } from './types';
import { useLazyPayLink } from './useLazyPayLink';

const methodsPage = record({ sections: paymentSections, paymentFailedData });
/** The cart may refuse a card brand, under that brand's name. */
const brandSettings = table(record({ isDisabled: flag }));

/** What stays in sight above a section that has been opened. */
const HEADROOM = 120;

export interface IPaymentV2Props
  extends Omit<IPaymentOptions, 'amount'>, Pick<IEligibility, 'appPresenceCheck' | 'hideCod' | 'hidePartialCod'> {
  paymentDetails: { amount?: number | string };
  /** The record of an order's or a top-up's payment page. */
  paymentMethods?: unknown;
  /** "Payment" on the order's page, whose amounts are the cart's. */
  paymentType?: string;
  /** While false, a place is kept for cash on delivery. */
  hasCodEligibilityCallBeenMade?: boolean;
  /** While true, nobody can pay cash on delivery. */
  isCodUnsure?: boolean;
  /** The method to select first in each group. */
  selectedSelectionIndex?: number;
  /** Where the checkout began. */
  source?: string;
  /** Scrolls the page, of whose content the list is a direct child. */
  handleScroll?: (y: number) => void;
  /** Handed the way to raise the failure modal when the list shows. */
  handleBuyNowFailedPaymentError?: (setError: (isPaymentError: boolean) => void) => void;
}

/** The ways to pay, for an order and for a top-up. */
export function PaymentV2(props: IPaymentV2Props) {
  const { paymentType, source, credData, simplBnplData, lazyPayData, paymentLoadingData, onSuccess, onFailure } = props;
  const { appPresenceCheck, hideCod, hidePartialCod, hasCodEligibilityCallBeenMade = true } = props;
  const { amount } = props.paymentDetails;
  const styles = useThemedStyleSheet(generateStyles);
  const pageRecord = methodsPage(props.paymentMethods);
  const isOrder = paymentType === ORDER_PAGE;
  const { paymentInfo } = useCart().state;
  const isPayingClosed = useIsPayingClosed(isOrder ? 'order' : 'wallet');

  const cardSettings = useSavedCardsConfig();
  const [{ cards }, cardEvents] = useSavedCards({ entryPoint: isOrder ? 'ORDER' : 'WALLET' });
  useEffect(() => void ensureSavedCards(), []);
  const savedCards = (cardSettings.showSavedCards && cards) || [];

  const payment = usePaymentV2({ onSuccess, onFailure, credData, simplBnplData, lazyPayData, paymentLoadingData });
  const { isPaymentError, setback } = payment.state;
  const handleOnPay = (options: PayOptions) => void payment.actions.onPay(options, source);
  const lazyPay = useLazyPayLink({ walletId: lazyPayData?.lazyPayWalletId, source, handleOnPay });

  const offerErrorSetter = useEffectEvent(() =>
    props.handleBuyNowFailedPaymentError?.(payment.actions.handleSetPaymentError),
  );
  useEffect(() => offerErrorSetter(), []);

  const [isPartialCodOpen, setIsPartialCodOpen] = useState(false);
  const top = useRef(0);

  const { sections, partialCodSections } = pageSections({
    sections: pageRecord?.sections ?? [],
    paymentType,
    paymentInfo,
    savedCards,
    parentAmount: amount,
    credSubText: credData?.credSubText,
    isCredEligible: credData?.isCredEligible,
    appPresenceCheck,
    simplBnplData,
    lazyPayData,
    hideCod,
    hidePartialCod,
  });
  const page: IListProps = {
    amount,
    simplBnplData,
    lazyPayData,
    isPaymentLoading: isPayingClosed,
    isCodUnsure: props.isCodUnsure,
    cardsState: { ...cardSettings, cards: savedCards },
    paymentInfoMethods: isOrder ? brandSettings(paymentInfo) : undefined,
    actions: {
      handleOnPay,
      linkLazyPay: lazyPay.linkLazyPay,
      openPartialCod: () => setIsPartialCodOpen(true),
      componentActionsPerform: (_type, _isViewed, box) =>
        box?.isChecked ? cardEvents.savedCards(true) : cardEvents.viewedSavedCards(),
    },
  };

  return (
    <View style={styles.list} onLayout={({ nativeEvent }) => void (top.current = nativeEvent.layout.y)}>
      <SectionList
        {...page}
        sections={sections}
        selectedSelectionIndex={props.selectedSelectionIndex}
        onOpened={(y) => props.handleScroll?.(Math.max(0, top.current + y - HEADROOM))}
      />
      {!hasCodEligibilityCallBeenMade && <SkeletonBone style={styles.bone} />}
      <PartialCodSheet
        isOpen={isPartialCodOpen && partialCodSections.length > 0}
        onClose={() => setIsPartialCodOpen(false)}
        sections={partialCodSections}
        split={paymentInfo?.[PAYMENT_SECTION_TYPES.PARTIAL_COD]}
        page={page}
      />
      {lazyPay.sheet}
      <PaymentFailModal
        isPaymentError={isPaymentError}
        data={(setback && setbackTexts(setback)) ?? pageRecord?.paymentFailedData}
        paymentType={paymentType}
        actions={payment.actions}
      />
    </View>
  );
}
