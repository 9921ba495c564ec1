import { type QueryClient, QueryClientContext } from '@tanstack/react-query';
import { isPlainObject, noop } from 'es-toolkit';
import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useContext,
  useEffect,
  useState,
} from 'react';

import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { fetchResource } from '@/core/http';
import { refreshPersonalAnswers } from '@/core/http/queryClient';
import { whenCustomerLeaves } from '@/session/customer';

import type { IPDPConfig } from './pdpConfig';

type ServerRecord = Readonly<Record<string, unknown>>;

export interface IUtilities {
  /** True asks the home and shop pages to fetch their data again. */
  homepage: { isRefetch: boolean };
  digitalWallet: { balance: number; displayBalance: string };
  /** The profile's menu, and whether it is being fetched. */
  myProfile: { myProfileConfigHydration: boolean; tabs: readonly unknown[] | null } & ServerRecord;
  pdpConfig: IPDPConfig | null;
  savedCards: { savedCardsConfigHydration: boolean; showSavedCards: boolean } & ServerRecord;
}

const initialUtilities: IUtilities = {
  homepage: { isRefetch: false },
  digitalWallet: { balance: 0, displayBalance: '' },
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
  const setWallet = (digitalWallet: IUtilities['digitalWallet']) =>
    setUtilities((utilities) => ({ ...utilities, digitalWallet }));
  const clearDigitalWalletPoints = () => setWallet(initialUtilities.digitalWallet);

  async function fetchWallet(): Promise<void> {
    try {
      const { data } = await fetchResource(API_URL.DISPLAY_WALLET_POINTS);
      if (!isPlainObject(data)) throw new Error('Invalid response.');
      const { balance, displayBalance } = data;
      setWallet({
        balance: typeof balance === 'number' ? balance : 0,
        displayBalance: typeof displayBalance === 'string' ? displayBalance : '',
      });
    } catch (error) {
      // The last balance stays: ₹0 would frighten somebody who has just paid.
      logError(error, { context: 'fetchDigitalWalletPoints' });
    }
  }

  return {
    setHomeRefetch: (isRefetch: boolean): void => {
      setUtilities((utilities) => ({ ...utilities, homepage: { isRefetch } }));
      // Widgets that fetch their own data are part of those pages.
      if (isRefetch && answers) void refreshPersonalAnswers(answers);
    },
    fetchDigitalWalletPoints: (): void => void fetchWallet(),
    clearDigitalWalletPoints,
    handleSetUtilities: setUtilities,
  };
}

export type IAppUtilities = IUtilities & { actions: ReturnType<typeof createActions> };

/** What a view outside the provider sees: nothing is known, and its wishes come to nothing. */
export const defaultAppUtilities: IAppUtilities = {
  ...initialUtilities,
  actions: {
    setHomeRefetch: noop,
    fetchDigitalWalletPoints: noop,
    clearDigitalWalletPoints: noop,
    handleSetUtilities: noop,
  },
};

export const AppUtilitiesContext = createContext(defaultAppUtilities);

export function AppUtilitiesProvider({ children }: { children?: ReactNode }) {
  const [utilities, setUtilities] = useState(initialUtilities);
  const answers = useContext(QueryClientContext);
  const [actions] = useState(() => createActions(setUtilities, answers));
  // What is no customer's own stays: nobody would fetch it again.
  useEffect(() => whenCustomerLeaves(() => setUtilities(({ pdpConfig }) => ({ ...initialUtilities, pdpConfig }))), []);
  return <AppUtilitiesContext value={{ ...utilities, actions }}>{children}</AppUtilitiesContext>;
}

export const useAppUtilities = (): IAppUtilities => useContext(AppUtilitiesContext);
