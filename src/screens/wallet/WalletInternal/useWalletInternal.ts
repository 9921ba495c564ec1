import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useEventSwitch } from '@/actions';
import { useGoBack } from '@/navigation/hooks';
import { useDigitalWallet } from '@/stores/app-utilities';

import { payAction, report } from '../top-up/topUpEvents';
import { useTopUpPage } from '../top-up/useTopUpPage';

export function useWalletInternal({ isGetDigitalWalletJson = false } = {}) {
  const { isLoading, digitalWalletPageData, isBalanceKnown } = useTopUpPage({ fetchesPage: isGetDigitalWalletJson });
  const { lumoEvent, lumoAnalytics, ...page } = digitalWalletPageData ?? {};
  const { balance, displayBalance } = useDigitalWallet();
  const { onEventSwitch } = useEventSwitch();
  const navigation = useNavigation();
  const goBack = useGoBack();
  const [enteredAmount, setEnteredAmount] = useState('');
  const [isDisabled, setIsDisabled] = useState(true);

  function handleProceedToPay(): void {
    const action = payAction(lumoEvent, enteredAmount);
    // The second half of a double press finds the screen covered.
    if (!action || !navigation.isFocused()) return;
    report(lumoAnalytics?.proceedToPayClicked, { amount: action.data.amount });
    void onEventSwitch(action.name, action.data);
  }

  return {
    state: {
      isLoading,
      digitalWalletPageData,
      balance: displayBalance || (isBalanceKnown ? '0' : ''),
      hasMoney: balance > 0,
      pageTop: page.pageTop,
      offerHeading: page.minRequirement?.offerHeading,
      title: page.minRequirement?.title,
      offerItemsList: page.bestOffers?.cards,
      userAmount: page.userAmount,
      bonusAmountTiers: page.bonusAmountTiers,
      pillAmounts: page.pillAmounts,
      ctaLabel: page.pageBottom?.cta,
      themePallets: page.themePallets,
      lumoAnalytics,
      isDisabled,
    },
    actions: { handleGoBack: () => goBack(), setEnteredAmount, handleProceedToPay, setIsDisabled },
  };
}
