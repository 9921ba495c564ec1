/*
 * Takes a payment by new card in no-cost instalments. The screen joins the card form, the bank
 * chooser and the pay button, and holds the state they share: the chosen bank, whether the chooser
 * is open and the verdict on the number. The form opens the chooser, the chooser returns a bank,
 * and the form then checks the card's issuer against it. A press on the button validates the
 * number and hands the card over together with the instalment terms.
 */
import { useState } from 'react';

import { count, filledText, list, record, text } from '@/core/shape';
import type { IScreenProps } from '@/navigation/routeTable';
import { cardSettings, checkCardNumberValid, useSavedCardsConfig } from '@/shared/payments/cards';
import type { PayOptions } from '@/shared/payments/engine';
import { PayButton } from '@/shared/payments/PayButton';
import { formatPrice } from '@/utils/prices';

import { CreditAndDebitCard, cvvBanner, emiBank, type IEmiBank } from '../CreditAndDebitCard';
import { FormPage } from '../hand-over/FormPage';
import { payActions, paymentData } from '../hand-over/payParams';
import { useHandOver } from '../hand-over/useHandOver';
import { BankChooser } from './BankChooser';
import { banksOffered, fillCallout, USUAL_TENURE } from './instalments';

/**
 * `cardData` holds the chooser's texts beside the CVV help, and is passed to the chooser whole.
 */
export const params = record({
  paymentData,
  supportedBanks: list(emiBank),
  emi: record({ emiTenure: count, emiType: text, cardType: text }),
  cardData: record({
    cvvBannerData: cvvBanner,
    ModalTitle: filledText,
    SelectButtonText: filledText,
    CancelButtonText: filledText,
  }),
  cardsState: cardSettings,
  actions: payActions,
});

/** Pays with a new card in monthly instalments that cost nothing more. */
export function CardPayment({ route }: IScreenProps) {
  const { paymentData: payment, supportedBanks = [], emi, cardData, cardsState, actions } = params(route.params) ?? {};
  // Terms missing from the params fall back to the usual tenure and empty texts.
  const { emiTenure = USUAL_TENURE, emiType = '', cardType = '' } = emi ?? {};
  // The route's settings replace the saved ones key by key, without merging inside a key. Banner
  // and callout are read from the no-cost entries of the result.
  const settings = { ...useSavedCardsConfig(), ...cardsState };
  // Form and chooser get this same list, so a card is matched against the very banks the customer
  // can pick.
  const banks = banksOffered(supportedBanks, payment?.amount);
  const { isBusy, handOver } = useHandOver(actions?.handleOnPay, payment?.paymentType);
  // True means that no press has found the number invalid, so the form opens without an error.
  const [isNotValidNumber, setIsNotValidNumber] = useState(true);
  const [selectedBank, setSelectedBank] = useState<IEmiBank>();
  const [modalVisible, setModalVisible] = useState(false);

  function pay(options: PayOptions, cardNumber: string): void {
    // Checked on the press, not while typing. False makes the form show its "invalid number" text,
    // and the next edit of the number sets it back to true.
    if (!checkCardNumberValid(cardNumber)) return setIsNotValidNumber(false);
    // The button is disabled without a bank already; this also tells the compiler that one is
    // there.
    if (!selectedBank) return;
    const { value, emiOfferId } = selectedBank;
    // The instalment fields follow the spread, so they win over options of the same name.
    handOver({ ...options, emiBank: value, emiOfferId, emiType, emiTenure, cardType, isEmi: true });
  }

  // Serves confirming and cancelling alike, since the chooser passes the bank to keep in both
  // cases. Undefined leaves no bank chosen, and the pay button disabled.
  function closeChooser(bank?: IEmiBank): void {
    setSelectedBank(bank);
    setModalVisible(false);
  }

  return (
    <>
      <FormPage>
        <CreditAndDebitCard
          {...payment}
          noCostEmi
          supportedBanks={banks}
          selectedBank={selectedBank}
          modalVisible={modalVisible}
          setModalVisible={setModalVisible}
          cvvBannerData={cardData?.cvvBannerData}
          provider={settings.provider}
          errorState={settings.errorState}
          cvvLengthOnCardType={settings.cvvLengthOnCardType}
          infoBannerData={settings.infoBannerNoCost}
          callout={fillCallout(settings.calloutNoCost, payment?.amount, emiTenure)}
          isNotValidNumber={isNotValidNumber}
          setIsNotValidNumber={setIsNotValidNumber}
          renderProps={(isFormDisabled, getPayData, cardNumber) => (
            <PayButton
              testID="pay-NO_COST_EMI"
              label={`Proceed & pay ₹${formatPrice(payment?.amount ?? '')}`}
              disabled={isFormDisabled || !selectedBank}
              isBusy={isBusy}
              onPress={() => pay(getPayData(), cardNumber)}
            />
          )}
        />
      </FormPage>
      <BankChooser
        visible={modalVisible}
        banks={banks}
        selectedBank={selectedBank}
        texts={cardData}
        onClose={closeChooser}
      />
    </>
  );
}
