import { useQuery } from '@tanstack/react-query';
import isEmpty from 'es-toolkit/compat/isEmpty';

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
    const page = selfAssessmentPage((await fetchResource(API_URL.SA_CONFIG)).data);
    if (Object.values(page?.sections ?? {}).every(isEmpty))
      throw new Error('The answer holds no page in front of the self-assessment.');
    return page;
  } catch (error) {
    apiErrorToastAndEvent({ error });
    throw error;
  }
}

/** Asked for once each time the screen opens. */
export const useSelfAssessmentPage = () =>
  useQuery({ queryKey: ['self-assessment-home'], queryFn: fetchPage, staleTime: Infinity, gcTime: 0 });
