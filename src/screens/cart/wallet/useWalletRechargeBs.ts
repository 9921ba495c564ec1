import { useState } from 'react';

import { useEventSwitch } from '@/actions';
import type { IWalletCallout } from '@/stores/cart';
import type { IRechargeOption } from '@/stores/wallet';
import { analytics, EVENT_MAP } from '@/utils/analytics';

export interface IWalletRechargeBsProps {
  state: Partial<NonNullable<IWalletCallout['bottomSheetData']>> & { showRechargeBS: boolean; source: string };
  actions?: { handleClose?: () => void };
}

const markedIn = (tiers?: readonly IRechargeOption[]) => tiers?.find(({ isSelected }) => isSelected);

export function useWalletRechargeBs({ state, actions }: IWalletRechargeBsProps) {
  const { tiers, buttonAction, showRechargeBS, source } = state;
  const { onEventSwitch } = useEventSwitch();
  const [choice, setChoice] = useState({ tiers, tier: markedIn(tiers) });
  if (choice.tiers !== tiers) setChoice({ tiers, tier: markedIn(tiers) ?? choice.tier });
  // An amount that is no longer on offer can't be seen, and so mustn't be paid.
  const selectedTier =
    choice.tier && tiers?.find(({ id, amount }) => id === choice.tier?.id && amount === choice.tier?.amount);

  function handleSubmit(): void {
    // A closing sheet still takes presses.
    if (!selectedTier || !showRechargeBS) return;
    const { amount, bonus } = selectedTier;
    analytics.trigger(EVENT_MAP.WALLET_PAY_CLICKED, { Source: source, amount, bonus });
    actions?.handleClose?.();
    if (buttonAction?.event) void onEventSwitch(buttonAction.event, { ...buttonAction.eventData, amount, bonus });
  }

  return { selectedTier, handleOptionSelected: (tier: IRechargeOption) => setChoice({ tiers, tier }), handleSubmit };
}
