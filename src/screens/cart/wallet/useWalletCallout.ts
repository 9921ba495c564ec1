import { useState } from 'react';

import { toast } from '@/core/toast';
import { type IWalletCallout, useWalletPoints } from '@/stores/cart';

export interface IWalletCalloutProps {
  state?: IWalletCallout & { isApplied?: boolean; isApplyingDiscount?: boolean };
  actions?: { onWalletToggle?: (isApply: boolean, points: string, type: 'wallet') => unknown };
}

export function useWalletCallout({ state = {}, actions }: IWalletCalloutProps) {
  const { balance = 0, toastMessage, isApplied, isApplyingDiscount } = state;
  const { walletPoints } = useWalletPoints().state;
  const [showRechargeBS, setShowRechargeBS] = useState(false);
  const isRechargeCallout = balance === 0;

  function handleWalletCheck(): void {
    if (!isRechargeCallout && !isApplyingDiscount) actions?.onWalletToggle?.(!isApplied, `${walletPoints}`, 'wallet');
    else if (toastMessage) toast('warning', toastMessage);
  }

  return {
    isRechargeCallout,
    showRechargeBS,
    handleWalletCheck,
    handleRechargeCalloutClick: () => setShowRechargeBS(true),
    handleCloseWalletRechargeBs: () => setShowRechargeBS(false),
  };
}
