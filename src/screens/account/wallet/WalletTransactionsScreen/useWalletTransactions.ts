import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';

import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { fetchResource } from '@/core/http';
import { anyRecord, filledText, list, needed, orElse, record } from '@/core/shape';
import { usePageInFront } from '@/session/changes';
import { type ITransactionEntry, transactionEntry } from '@/shared/wallet/WalletTransaction';
import { triggerAllAnalyticsEvents } from '@/utils/analytics';

export const transactionsAnswer = record({
  transactions: list(transactionEntry),
  /** Reported when the list arrives. */
  analyticsData: record({ eventName: needed(filledText), eventData: orElse(anyRecord, {}) }),
});

async function fetchTransactions(): Promise<readonly ITransactionEntry[]> {
  try {
    const { isError, message, data } = await fetchResource(API_URL.WALLET_VIEW_ALL);
    if (isError) throw new Error(message);
    const { transactions = [], analyticsData } = transactionsAnswer(data) ?? {};
    if (analyticsData) triggerAllAnalyticsEvents(analyticsData.eventName, analyticsData.eventData, '');
    return transactions;
  } catch (error) {
    logError(error, { context: 'fetchTransactions' });
    throw error;
  }
}

/** The whole list, asked anew at each visit and when it changes meanwhile. */
export function useWalletTransactions() {
  const { data, isFetching, isError, refetch } = useQuery({
    queryKey: ['wallet-transactions'],
    queryFn: fetchTransactions,
    enabled: useIsFocused(),
    gcTime: 0,
  });
  usePageInFront(() => refetch(), isFetching);
  const transactions = isError ? undefined : data;
  return {
    data: transactions ?? [],
    isLoading: isFetching && !transactions,
    hasFailed: isError && !isFetching,
    retry: () => void refetch(),
  };
}
