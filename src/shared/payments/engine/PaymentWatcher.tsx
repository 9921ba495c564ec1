import { noop } from 'es-toolkit';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { toast } from '@/core/toast';
import { useBackKey } from '@/navigation/useBackKey';
import { hasStandIns } from '@/platform/stand-in';
import { useDigitalWallet } from '@/stores/app-utilities';

import { usePayRun } from './run/payRun';
import { usePolling } from './run/usePolling';
import { useOnSuccessOrderPlaced } from './useOnSuccessOrderPlaced';
import { AreYouSureModal } from './views/AreYouSureModal';
import { PaymentSuccessScreen } from './views/PaymentSuccessScreen';
import { ProviderStandInSheet } from './views/ProviderStandInSheet';

/** Does for a completed payment what its screen would have done. */
function useUnclaimedPayments(): void {
  const { handleOrderPlaced } = useOnSuccessOrderPlaced({ shouldReplace: false });
  const { fetchDigitalWalletPoints } = useDigitalWallet();
  const hasUnclaimed = usePayRun(({ unclaimed }) => unclaimed.length > 0);

  const claim = useEffectEvent(() => {
    const { unclaimed } = usePayRun.getState();
    usePayRun.setState({ unclaimed: [] });
    for (const { kind, result, amount } of unclaimed) {
      if (kind === 'order') handleOrderPlaced(result.order_id, amount);
      else {
        fetchDigitalWalletPoints();
        toast('success', `₹${amount} added to your wallet`);
      }
    }
  });
  useEffect(() => {
    if (hasUnclaimed) claim();
  }, [hasUnclaimed]);
}

function PlacingOrder() {
  // Ends with the order's confirmation, or after some seconds without one.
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
  const isPlacingOrder = usePayRun(({ attempt }) => attempt?.isPlacing === true);
  const answerPayAgain = usePayRun((run) => run.answerPayAgain);
  return (
    <>
      {isPlacingOrder && <PlacingOrder />}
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
