/*
 * Fetches the self-assessment home page and describes its shape, from which the type of the
 * sections is derived. The query calls the fetch, which passes the answer through that shape
 * before the screen sees it.
 */
import { useQuery } from '@tanstack/react-query';

import { API_URL } from '@/config/apiUrl';
import { fetchResource } from '@/core/http';
import { address, anyRecord, list, record, type Shaped, text } from '@/core/shape';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

const sections = record({
  banner: record({ imageMobile: address, title: text, subtitle: text }),
  assessmentSteps: record({ steps: list(record({ number: text, label: text })) }),
  trustMarkers: record({ cards: list(record({ mobileImg: address, label: text })) }),
  startButton: record({ cta: record({ text, link: record({ action: text, appNavigationData: anyRecord }) }) }),
});
export type ISections = Shaped<typeof sections>;

export const selfAssessmentPage = record({ sections });

async function fetchPage() {
  try {
    const { isError, message, data } = await fetchResource(API_URL.SA_CONFIG);
    // An answer that reports an error is thrown, so it takes the same way as a failed request.
    if (isError) throw new Error(message);
    // Null stands for unreadable data, as a query function may not give undefined.
    return selfAssessmentPage(data) ?? null;
  } catch (error) {
    apiErrorToastAndEvent({ error });
    // Thrown on after the toast, or the query would not know of the failure and no retry would be
    // offered.
    throw error;
  }
}

/** Asked for once each time the screen opens. */
export const useSelfAssessmentPage = () =>
  useQuery({ queryKey: ['self-assessment-home'], queryFn: fetchPage, staleTime: Infinity, gcTime: 0 });
