import { useMutation, useQuery } from '@tanstack/react-query';
import { useRef } from 'react';

import { toast } from '@/core/toast';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { fetchContactUsPage, fetchCustomerSections, type IUserQuery, postUserQuery } from './contactRequests';

const tellFailure = (error: unknown) => apiErrorToastAndEvent({ error, showToast: true });

const toldIfFailed = <Answer>(request: Promise<Answer>): Promise<Answer> =>
  request.catch((error: unknown) => {
    tellFailure(error);
    throw error;
  });

/** Asked for by hand, and gone with the screen. */
const ON_DEMAND = { enabled: false, staleTime: 0, gcTime: 0 };

/** The requests of the contact page. Each tells its own failure. */
export function useContactUs() {
  const page = useQuery({ ...ON_DEMAND, queryKey: ['contact-us'], queryFn: () => toldIfFailed(fetchContactUsPage()) });
  const sections = useQuery({
    ...ON_DEMAND,
    queryKey: ['contact-us-sections'],
    queryFn: () => toldIfFailed(fetchCustomerSections()),
  });

  // `isPending` comes a render too late for a double press.
  const isSent = useRef(false);
  const query = useMutation({
    mutationFn: postUserQuery,
    onSuccess: (thanks) => toast('success', thanks ?? 'Your message has been sent.'),
    onError: (error) => {
      isSent.current = false;
      tellFailure(error);
    },
  });

  function sendUserQuery(body: IUserQuery): void {
    if (isSent.current) return;
    isSent.current = true;
    query.mutate(body);
  }

  return [
    {
      isLoading: page.isFetching || query.isPending,
      isSuccess: query.isSuccess,
      contactUsPageData: page.data,
      contactUsSectionsData: sections.data,
      hasPageFailed: page.isError && !page.isFetching,
      haveSectionsFailed: sections.isError,
    },
    { getContactUsPageData: page.refetch, getContactUsSections: sections.refetch, sendUserQuery },
  ] as const;
}
