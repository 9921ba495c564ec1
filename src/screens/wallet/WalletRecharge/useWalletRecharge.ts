/*
 * Joins page, balance, amount and payment into the one state and action set that the screen
 * renders. The EMI hook runs before the amount hook, which needs its section to decide on the
 * instalment button. The amount hook's text in turn feeds the early checks and both ways to pay.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useEventSwitch } from '@/actions';
import { useGoBack } from '@/navigation/hooks';
import type { IScreenProps } from '@/navigation/routeTable';
import { useDigitalWallet } from '@/stores/app-utilities';
import type { IRechargeOption } from '@/stores/wallet';

import { maximumAmount } from '../amountRules';
import type { IRedirect } from '../blocks/BalanceComponent';
import { payAction, report } from '../top-up/topUpEvents';
import { useTopUpPage } from '../top-up/useTopUpPage';
import { rechargeParams } from './startingAmount';
import { useAmountEntry } from './useAmountEntry';
import { useEarlyChecks } from './useEarlyChecks';
import { useNoCostEmi } from './useNoCostEmi';

export function useWalletRecharge({ route }: Pick<IScreenProps, 'route'>) {
  // Without a usable amount in the route this is an empty string, which also makes the screen put
  // the options first.
  const { rechargeAmount = '' } = rechargeParams(route.params) ?? {};
  const { isLoading, digitalWalletPageData, isBalanceKnown } = useTopUpPage({ fetchesBalance: true });
  const { lumoEvent, lumoAnalytics, bonusAmountTiers } = digitalWalletPageData ?? {};
  const { balance } = useDigitalWallet();
  const { onEventSwitch } = useEventSwitch();
  const navigation = useNavigation();
  const goBack = useGoBack();
  const emi = useNoCostEmi(digitalWalletPageData);
  const { entry, setters, unSelectAll, handleCalculateBonus } = useAmountEntry(
    digitalWalletPageData,
    rechargeAmount,
    emi.emiSection,
  );
  useEarlyChecks(entry.inputTextValue);

  // Runs when the analytics data arrives or changes, and reports only if the route brought an
  // amount.
  const reportRoute = useEffectEvent(() => rechargeAmount && report(lumoAnalytics?.walletViewedThroughRoute));
  useEffect(() => void reportRoute(), [lumoAnalytics]);

  // Only the text is set here. The field sees the new text and calls handleCalculateBonus, so an
  // option passes the same checks as a typed amount.
  function handleOnItemSelected({ amount = 0 }: IRechargeOption): void {
    report(lumoAnalytics?.offerItemClicked, { amount });
    setters.setInputTextValue(String(amount));
  }

  function handleOnClick(): void {
    // The second half of a double press.
    if (!navigation.isFocused()) return;
    // From here on a payment failure no longer belongs to the instalments, so the modal on this
    // screen must stay closed.
    emi.setNoCostActive(false);
    // There is no action for an amount of zeros such as "000", and then neither the navigation nor
    // the report happens.
    const action = payAction(lumoEvent, entry.inputTextValue);
    if (!action) return;
    void onEventSwitch(action.name, action.data);
    report(lumoAnalytics?.proceedToPayClicked, { amount: action.data.amount });
  }

  function handleViewTransactionsRedirect({ action, actionData }: IRedirect): void {
    if (action) void onEventSwitch(action, actionData);
  }

  const { noCostActive, isPaymentError, failureTexts } = emi;
  const upperLimit = maximumAmount(bonusAmountTiers);
  // A balance above 0 proves itself known, even before the page hook says so. A 0 may just mean
  // that nothing has been loaded, so it has to wait for isBalanceKnown.
  return {
    state: {
      ...entry,
      isLoading,
      digitalWalletPageData,
      rechargeAmount,
      balance,
      isBalanceKnown: isBalanceKnown || balance > 0,
      upperLimit,
      noCostActive,
      isPaymentError,
      failureTexts,
    },
    unSelectAll,
    actions: {
      ...setters,
      handleCalculateBonus,
      handleOnItemSelected,
      handleOnClick,
      handleViewTransactionsRedirect,
      handleOnNoCostEmiClick: () => emi.openCardScreen(entry.inputTextValue),
      handleSetPaymentError: emi.handleSetPaymentError,
      // The wrapper keeps the arguments of a press handler from reaching goBack.
      handleBack: () => goBack(),
    },
  };
}
