import { useMutation, useQuery } from '@tanstack/react-query';
import { useRef } from 'react';

import { toast } from '@/core/toast';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { fetchContactUsPage, fetchCustomerSections, type IUserQuery, postUserQuery } from './contactRequests';

/** Gone with the screen. */
const UNKEPT = { staleTime: 0, gcTime: 0 };

/** The requests of the contact page. */
export function useContactUs({ shouldFetchPageData = true } = {}) {
  const page = useQuery({
    ...UNKEPT,
    queryKey: ['contact-us'],
    queryFn: fetchContactUsPage,
    enabled: shouldFetchPageData,
  });
  const sections = useQuery({
    ...UNKEPT,
    queryKey: ['contact-us-sections'],
    queryFn: fetchCustomerSections,
    enabled: false,
  });

  // `isPending` comes a render too late for a double press.
  const isSent = useRef(false);
  const query = useMutation({
    mutationFn: postUserQuery,
    onSuccess: (thanks) => toast('success', thanks),
    onError: (error) => {
      isSent.current = false;
      apiErrorToastAndEvent({ error, showToast: true });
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
      isSending: query.isPending,
      isSuccess: query.isSuccess,
      contactUsPageData: page.data,
      contactUsSectionsData: sections.data,
      haveSectionsFailed: sections.isError && !sections.isFetching,
    },
    { getContactUsPageData: page.refetch, getContactUsSections: sections.refetch, sendUserQuery },
  ] as const;
}
