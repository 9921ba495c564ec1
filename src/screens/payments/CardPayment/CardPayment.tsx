/*
 * Joins the card form, the reward callout and the pay button into one payment screen. The route's
 * params supply the payment, the card settings and the actions. The form gives its pay data and
 * card number to the button, whose press goes through `pay` to the hand-over. The rewards store
 * can disable the button independently of the form.
 */
import { useState } from 'react';

import { record, text } from '@/core/shape';
import { useLocalisationContext } from '@/lumo/src/localisation';
import type { IScreenProps } from '@/navigation/routeTable';
import { cardSettings, checkCardNumberValid, settingsUnder } from '@/shared/payments/cards';
import type { PayOptions } from '@/shared/payments/engine';
import { PayButton } from '@/shared/payments/PayButton';
import { useRewardsStore } from '@/stores/payments';
import { formatPrice } from '@/utils/prices';

import { CreditAndDebitCard, cvvBanner } from '../CreditAndDebitCard';
import { FormPage } from '../hand-over/FormPage';
import { payActions, paymentData } from '../hand-over/payParams';
import { useHandOver } from '../hand-over/useHandOver';
import { Callout } from './Callout';

/**
 * Extends the shared payment shape with `paymentInfoKey`, which selects the settings that override
 * the general ones.
 */
export const params = record({
  paymentData: record({ ...paymentData.fields, paymentInfoKey: text }),
  cardData: record({ cvvBannerData: cvvBanner }),
  cardsState: cardSettings,
  actions: payActions,
});

/** Pays with a card that is typed in, and may save it. */
export function CardPayment({ route }: IScreenProps) {
  const { paymentData: payment, cardData, cardsState = {}, actions } = params(route.params) ?? {};
  // The later spread wins, and only at the top level: a `callout` under the payment's key replaces
  // the general `callout` whole, without merging the two.
  const settings = { ...cardsState, ...settingsUnder(cardsState, payment?.paymentInfoKey) };
  const { PAYMENT_PROCEED_TO_PAY_TEXT } = useLocalisationContext();
  // No callout means no block; one that doesn't enable the card disables the button even when the
  // form is complete.
  const isBlockedByReward = useRewardsStore(({ callout }) => !!callout && !callout.isCardEnabled);
  const { isBusy, handOver } = useHandOver(actions?.handleOnPay, payment?.paymentType);
  // Starts as true and turns false when `pay` finds the number invalid, so false is what marks a
  // rejected number.
  const [isNotValidNumber, setIsNotValidNumber] = useState(true);

  function pay(options: PayOptions, cardNumber: string): void {
    // Checked before the hand-over, so an invalid number starts no payment.
    if (!checkCardNumberValid(cardNumber)) return setIsNotValidNumber(false);
    // The saved-cards action runs only after a hand-over that reports success, and only when the
    // options ask for a token.
    if (handOver(options) && options.tokenize) {
      actions?.componentActionsPerform?.('SAVED_CARDS', false, { isChecked: true });
    }
  }

  return (
    <>
      <Callout />
      <FormPage>
        <CreditAndDebitCard
          {...payment}
          cvvBannerData={cardData?.cvvBannerData}
          provider={settings.provider}
          errorState={settings.errorState}
          cvvLengthOnCardType={settings.cvvLengthOnCardType}
          infoBannerData={settings.infoBanner}
          supportedCardData={settings.supportedCard}
          callout={{ ...settings.callout, showCheckbox: true }}
          isNotValidNumber={isNotValidNumber}
          setIsNotValidNumber={setIsNotValidNumber}
          renderProps={(isFormDisabled, getPayData, cardNumber) => (
            <PayButton
              testID="pay-CARD"
              label={`${PAYMENT_PROCEED_TO_PAY_TEXT}${formatPrice(payment?.amount ?? '')}`}
              disabled={isFormDisabled || isBlockedByReward}
              isBusy={isBusy}
              onPress={() => pay(getPayData(), cardNumber)}
            />
          )}
        />
      </FormPage>
    </>
  );
}
