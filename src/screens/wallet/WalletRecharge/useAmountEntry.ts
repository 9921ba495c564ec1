/*
 * Holds the amount of the top-up and works out what it allows. A starting amount or new text goes
 * through the setters into the reducer. The field then calls handleCalculateBonus with that text,
 * which checks it, sets the error and the buttons, and returns the total to show.
 */
import { useCallback, useEffect, useMemo, useReducer, useRef } from 'react';

import type { PaymentSection } from '@/shared/payments/engine';
import type { IRechargeListHandle } from '@/shared/wallet/RechargeComponentList';

import { acceptAmount } from '../amountRules';
import type { ITopUpPage } from '../top-up/pageShape';
import { startingAmount } from './startingAmount';
import { useWalletReducer, WALLET_REDUCER_ENUM as CHANGE } from './useWalletReducer';

/** The amount in the field, and which buttons it allows. */
export function useAmountEntry(
  page: ITopUpPage | undefined,
  rechargeAmount: string,
  emiSection: PaymentSection | null,
) {
  const start = startingAmount(rechargeAmount, page);
  const { state, action } = useWalletReducer({ inputTextValue: start });
  // useReducer reads the initial state on the first render only. A start that changes later, as
  // when the page arrives, gets in through the effect below and replaces what is in the field.
  const [entry, dispatch] = useReducer(action.reducer, state.initialState);
  // The setters keep their identity, so they don't renew handleCalculateBonus and make the field
  // ask again.
  const setters = useMemo(
    () => ({
      setInputTextValue: (payload: string) => dispatch({ type: CHANGE.SET_INPUT_TEXT, payload }),
      setErrorText: (payload: string) => dispatch({ type: CHANGE.SET_ERROR_TEXT, payload }),
      setIsDisabled: (payload: boolean) => dispatch({ type: CHANGE.SET_IS_DISABLED, payload }),
    }),
    [],
  );
  useEffect(() => setters.setInputTextValue(start), [start, setters]);
  useEffect(() => dispatch({ type: CHANGE.SET_NCE_DATA, payload: emiSection }), [emiSection]);

  const unSelectAll = useRef<IRechargeListHandle>(null);
  const tiers = page?.bonusAmountTiers;
  // Infinity keeps the EMI button off for any finite amount while the section or the offer is
  // missing. With a threshold of 3000, 2999 leaves it off and 3000 turns it on.
  const emiFrom = entry.nceData && page?.noCostEmi?.enableNoCostEmi ? (page.noCostEmi.amount ?? 0) : Infinity;
  // The field asks again whenever this is another function: so the EMI button comes with a late section.
  const handleCalculateBonus = useCallback(
    (amount: string) => {
      unSelectAll.current?.unSelectAll(amount);
      const total = acceptAmount(amount, { tiers, ...setters });
      // A refused amount has the total 0 and leaves this flag as it was. isDisabled has been set
      // by then.
      if (total) dispatch({ type: CHANGE.SET_ENABLE_NCE_BUTTON, payload: Number(amount) >= emiFrom });
      return total;
    },
    [tiers, emiFrom, setters],
  );

  return { entry, setters, unSelectAll, handleCalculateBonus };
}
