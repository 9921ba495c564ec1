import { API_URL } from '@/config/apiUrl';
import { address, filledText, record, type Shaped, text } from '@/core/shape';
import { useFetch } from '@/widgets/data';

import { filled } from '../page/pageRequests';

export const healthPermissionPageData = record({
  topBanner: address,
  title: text,
  subtitle: text,
  ctaText: text,
  /** The customer's id at the health-data service. */
  patientId: filledText,
});
type HealthPermissionPageData = Shaped<typeof healthPermissionPageData>;

export function usePermissionPage({ disabled }: { disabled: boolean }) {
  const url = API_URL.APPLE_CONNECTIONS_PAGE;
  const { data: answer, isFetching, refetch } = useFetch({ queryKey: url, url, disabled });
  const pageData: HealthPermissionPageData | null = filled(healthPermissionPageData(answer?.data)) ?? null;
  return { pageData, isLoading: isFetching && !pageData, tryAgain: () => void refetch() };
}
