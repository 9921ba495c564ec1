/*
 * Keeps app-wide view state in one React provider and joins it with the wallet balance, which
 * lives in a store of its own. Views read the merged value through the context and change it
 * through actions that go with it. When the customer leaves, the provider clears the wallet and
 * puts its state back to the initial value, all but the product page's config.
 */
import { type QueryClient, QueryClientContext } from '@tanstack/react-query';
import { noop } from 'es-toolkit';
import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useContext,
  useEffect,
  useState,
} from 'react';

import { refreshPersonalAnswers } from '@/core/http/queryClient';
import { whenCustomerLeaves } from '@/session/customer';

import { clearDigitalWalletPoints, fetchDigitalWalletPoints, useWalletBalance } from '../wallet';
import type { IPDPConfig } from './pdpConfig';

type ServerRecord = Readonly<Record<string, unknown>>;

export interface IUtilities {
  /** True asks the home and shop pages to fetch their data again. */
  homepage: { isRefetch: boolean };
  /** The profile's menu, and whether it is being fetched. */
  myProfile: { myProfileConfigHydration: boolean; tabs: readonly unknown[] | null } & ServerRecord;
  pdpConfig: IPDPConfig | null;
  savedCards: { savedCardsConfigHydration: boolean; showSavedCards: boolean } & ServerRecord;
}

const initialUtilities: IUtilities = {
  homepage: { isRefetch: false },
  myProfile: { myProfileConfigHydration: false, tabs: null },
  pdpConfig: null,
  savedCards: {
    savedCardsConfigHydration: false,
    provider: null,
    showSavedCards: false,
    callout: null,
    deleteModalData: null,
    errorState: null,
    cvvLengthOnCardType: null,
    paymentMethodsPage: null,
    infoBanner: null,
    supportedCard: null,
  },
};

function createActions(setUtilities: Dispatch<SetStateAction<IUtilities>>, answers: QueryClient | undefined) {
  return {
    setHomeRefetch: (isRefetch: boolean): void => {
      // The updater form builds on the latest state, so a change to another field in the same
      // batch isn't lost.
      setUtilities((utilities) => ({ ...utilities, homepage: { isRefetch } }));
      // Widgets that fetch their own data are part of those pages.
      if (isRefetch && answers) void refreshPersonalAnswers(answers);
    },
    fetchDigitalWalletPoints: (): void => void fetchDigitalWalletPoints(),
    clearDigitalWalletPoints,
    handleSetUtilities: setUtilities,
  };
}

export type IAppUtilities = IUtilities & {
  digitalWallet: ReturnType<typeof useWalletBalance.getState>;
  actions: ReturnType<typeof createActions>;
};

/** What a view outside the provider sees: nothing is known, and its wishes come to nothing. */
export const defaultAppUtilities: IAppUtilities = {
  ...initialUtilities,
  digitalWallet: { balance: 0, displayBalance: '' },
  actions: {
    setHomeRefetch: noop,
    fetchDigitalWalletPoints: noop,
    clearDigitalWalletPoints: noop,
    handleSetUtilities: noop,
  },
};

/**
 * A full default instead of undefined lets the hook below work without a provider and without a
 * check.
 */
export const AppUtilitiesContext = createContext(defaultAppUtilities);

export function AppUtilitiesProvider({ children }: { children?: ReactNode }) {
  const [utilities, setUtilities] = useState(initialUtilities);
  // Read straight from the context, since useQueryClient throws where there is no client.
  // Undefined here just skips the refresh of the widgets.
  const answers = useContext(QueryClientContext);
  const digitalWallet = useWalletBalance();
  // The initializer runs once, so the actions keep their identity and effects that depend on them
  // don't run again. They hold on to the query client of the first render.
  const [actions] = useState(() => createActions(setUtilities, answers));
  useEffect(() => {
    function forget(): void {
      clearDigitalWalletPoints();
      // What is no customer's own stays: nobody would fetch it again.
      setUtilities(({ pdpConfig }) => ({ ...initialUtilities, pdpConfig }));
    }
    // React runs what this returns as the effect's cleanup when the provider unmounts.
    return whenCustomerLeaves(forget);
  }, []);
  return <AppUtilitiesContext value={{ ...utilities, digitalWallet, actions }}>{children}</AppUtilitiesContext>;
}

export const useAppUtilities = (): IAppUtilities => useContext(AppUtilitiesContext);
