import { noop } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { toast } from '@/core/toast';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { useBackKey } from '@/navigation/useBackKey';
import { hasStandIns } from '@/platform/stand-in';
import { refetchPageInFront } from '@/session/changes';
import { fetchChangedWallet } from '@/stores/wallet';

import { usePayRun } from './run/payRun';
import { endProviderVisit, useIsWaiting, usePolling } from './run/usePolling';
import { useOnSuccessOrderPlaced } from './useOnSuccessOrderPlaced';
import { AreYouSureModal } from './views/AreYouSureModal';
import { PaymentSuccessScreen } from './views/PaymentSuccessScreen';
import { ProviderStandInSheet } from './views/ProviderStandInSheet';

/** What the success page of a top-up says, in one line. */
function topUpText(amount: number, bonus = 0): string {
  const extra = bonus > 0 ? ` + ₹${Math.round(bonus)} bonus` : '';
  return `₹${Math.round(amount)}${extra} added to your wallet`;
}

/** Does for a completed payment what its screen would have done. */
function useUnclaimedPayments(): void {
  const { handleOrderPlaced } = useOnSuccessOrderPlaced({ isLate: true });
  const hasUnclaimed = usePayRun(({ unclaimed }) => unclaimed.length > 0);

  const claim = useEffectEvent(() => {
    const { unclaimed } = usePayRun.getState();
    usePayRun.setState({ unclaimed: [] });
    for (const { kind, result, amount } of unclaimed) {
      if (kind === 'order') handleOrderPlaced(result.order_id, amount);
      else {
        fetchChangedWallet();
        toast('success', topUpText(amount, result.bonusAmount));
      }
    }
    // They may be looking for it in the wallet.
    void refetchPageInFront();
  });
  useEffect(() => {
    if (hasUnclaimed) claim();
  }, [hasUnclaimed]);
}

/** In milliseconds. By then the provider's own view is up, also on a slow line, where a card is looked up first. */
const TIME_TO_OPEN = 12_000;

/** Lies beneath the provider's view, which may close without a word: then a touch arrives here, and ends the wait. */
function BeneathProvider() {
  const [isLaid, setIsLaid] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLaid(true), TIME_TO_OPEN);
    return () => clearTimeout(timer);
  }, []);
  if (!isLaid) return null;
  return (
    <CustomPressable
      testID="beneathProvider"
      accessible={false}
      style={StyleSheet.absoluteFill}
      onPressIn={endProviderVisit}
    />
  );
}

function PlacingOrder() {
  // Ends once the order is placed, or after some seconds without an answer.
  useBackKey(noop);
  return (
    <View style={StyleSheet.absoluteFill}>
      <PaymentSuccessScreen />
    </View>
  );
}

/** The part of the pay engine that lives above all screens, since a payment may outlast its own. */
export function PaymentWatcher() {
  usePolling();
  useUnclaimedPayments();
  const stage = usePayRun(({ attempt }) => attempt?.stage);
  const isWaiting = useIsWaiting();
  const answerPayAgain = usePayRun((run) => run.answerPayAgain);
  return (
    <>
      {stage === 'paying' && !isWaiting && <BeneathProvider />}
      {stage === 'placing' && <PlacingOrder />}
      <AreYouSureModal
        title="Pay again?"
        subtitle="Your earlier payment may still go through."
        isVisible={answerPayAgain !== undefined}
        actions={{ onYesClick: () => answerPayAgain?.(true), onNoClick: () => answerPayAgain?.(false) }}
      />
      {hasStandIns() && <ProviderStandInSheet />}
    </>
  );
}
