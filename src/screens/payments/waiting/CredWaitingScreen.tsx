/*
 * Fills WaitingView with the CRED texts and pictures and puts a question before the cancel. The
 * cancel button only opens the modal, and its yes calls onCancelPayment; the end of the countdown
 * calls the same action without asking.
 */
import { noop } from 'es-toolkit';
import { useState } from 'react';

import { imageUrl } from '@/config/origins';
import { AreYouSureModal, POLLING_CONSTANTS } from '@/shared/payments/engine';
import { formatPrice } from '@/utils/prices';

import { type IWaitingTexts, WaitingView } from './WaitingView';

/**
 * An omitted text takes its default, whereas an empty one is passed on as it is.
 */
export interface ICredWaitingScreenProps extends IWaitingTexts {
  amount?: number | string;
  offerText?: string;
  /** Also when the time is up. */
  actions?: { onCancelPayment?: () => void };
}

/** The wait for a request that the customer approves in CRED. */
export function CredWaitingScreen({
  title = 'Payment link has been generated',
  subtitle = 'Notification has been sent to your registered mobile number',
  logo = imageUrl('cred-logo'),
  waitingStateImage = imageUrl('cred-waiting'),
  countdownPrefix = 'Waiting for confirmation',
  offerText,
  amount = '',
  buttonText = 'Cancel Payment',
  actions: { onCancelPayment = noop } = {},
}: ICredWaitingScreenProps) {
  // WaitingView stays mounted while the question is open, so the time can run out behind it.
  const [isAsking, setIsAsking] = useState(false);
  return (
    <>
      <WaitingView
        {...{ title, subtitle, logo, waitingStateImage, countdownPrefix, offerText, buttonText }}
        seconds={POLLING_CONSTANTS.POLLING_TIMEOUT / 1000}
        amountLine={`Amount: ₹ ${formatPrice(amount)}`}
        onTimeUp={onCancelPayment}
        onCancel={() => setIsAsking(true)}
      />
      <AreYouSureModal
        title="Cancel Payment !"
        subtitle="Are you sure you want to cancel your payment?"
        isVisible={isAsking}
        toggleVisible={() => setIsAsking(false)}
        actions={{ onYesClick: onCancelPayment }}
      />
    </>
  );
}
