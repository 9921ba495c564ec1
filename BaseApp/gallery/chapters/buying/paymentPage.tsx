/*
 * Shows blocks of the payment page as gallery samples. Where a block reports a choice through a
 * callback, the sample keeps that choice in local state and passes it back as a prop, so the block
 * can be tried without a store. The amounts and texts are constants.
 */
import { useState } from 'react';

import { iconUrl } from '@/config/origins';
import Button from '@/lumo/src/components/common/Button';
import { PartialCodBanner, PaymentFailModal } from '@/shared/payments/methods';
import { PayExtraCallout, PayUsingRewards } from '@/shared/payments/offers';
import { Wallet } from '@/shared/wallet/Wallet';
import type { IReward } from '@/stores/payments';

import { Row } from '../../Row';
import type { IChapter } from '../../types';

/**
 * The toggle's new value goes straight into isApplied, which drives both the wallet block and the
 * callout below it; the callout is mounted only while the wallet is applied.
 */
function WalletRow() {
  const [isApplied, setIsApplied] = useState(false);
  return (
    <>
      <Wallet
        image={iconUrl('prescription')}
        title="Use your wallet"
        callout="Your wallet pays first"
        payableText="Left to pay"
        walletPoints={250}
        discountedPrice={957}
        isApplied={isApplied}
        actions={{ onWalletToggle: setIsApplied }}
      />
      {isApplied && <PayExtraCallout title="Choose how to pay the rest" />}
    </>
  );
}

/**
 * Pressing the chosen reward again clears the choice. With nothing selected, 'miles' is stored; a
 * second press finds the same rewardId and stores null, while 'points' would replace it. The
 * comparison uses the id, so a new object for the same reward still counts as the same.
 */
function RewardPicker() {
  const [selected, setSelected] = useState<IReward | null>(null);
  return (
    <PayUsingRewards
      recommendedMethod={{ rewardId: 'miles', title: 'Air miles', subtitle: 'Use ₹40 on this order' }}
      otherMethods={[{ rewardId: 'points', title: 'Card points' }]}
      selectedReward={selected}
      onSelectReward={(reward) => setSelected(reward.rewardId === selected?.rewardId ? null : reward)}
    />
  );
}

/**
 * The two parts must add up to the total by hand: 242 + 965.5 = 1207.5.
 */
const Split = () => (
  <PartialCodBanner
    state={{
      title: 'Order total',
      totalAmount: 1207.5,
      upiPayText: 'Pay now by UPI',
      partialAmount: 242,
      remainText: 'Pay on delivery',
      remainingAmount: 965.5,
    }}
  />
);

/**
 * The state setter itself is the modal's error handler, so whatever boolean the modal passes
 * becomes the new flag; passing false closes the loop and lets the button raise the failure again.
 */
function Failure() {
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <Row>
      <Button size="md" variant="secondary" onPress={() => setHasFailed(true)}>
        Fail a payment
      </Button>
      <PaymentFailModal
        paymentType="Wallet"
        isPaymentError={hasFailed}
        actions={{ handleSetPaymentError: setHasFailed }}
      />
    </Row>
  );
}

export const paymentPage: IChapter = {
  title: 'Payment page',
  samples: [
    { title: 'Wallet', Component: WalletRow },
    { title: 'PayUsingRewards', Component: RewardPicker },
    { title: 'PartialCodBanner', Component: Split },
    { title: 'PaymentFailModal', Component: Failure },
  ],
};
