import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useGoBack } from '@/navigation/hooks';
import { useRawUserStore } from '@/session/user';
import { useContactSupportClick } from '@/shared/account/useContactSupportClick';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import type { IUserDetails } from './formFields';
import { useContactUs } from './useContactUs';

export function useContactUsPage({ shouldFetchPageData = true } = {}) {
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const [requests, { getContactUsSections, sendUserQuery }] = useContactUs({ shouldFetchPageData });
  const { isLoading, isSending, isSuccess, contactUsPageData, contactUsSectionsData, haveSectionsFailed } = requests;
  const { onContactSupportClick } = useContactSupportClick();
  const [category, setCategory] = useState('');
  const isInFront = useIsFocused();

  // A link may have opened another screen meanwhile, which is not ours to close.
  const leave = useEffectEvent(useGoBack());
  useEffect(() => {
    if (isSuccess && isInFront) leave();
  }, [isSuccess, isInFront]);

  const { contactUs, contactSupport } = contactUsPageData ?? {};
  return {
    state: {
      title: contactUs?.sectionText?.title,
      subtext: contactUs?.sectionText?.subtext,
      categories: contactUs?.categories,
      contactData: contactSupport?.contact,
      socialData: contactSupport?.social,
      whatsAppData: contactSupport?.whatsapp,
      sectionsState: { isLoggedIn, contactUsSectionsData, hasFailed: haveSectionsFailed },
      category,
      isLoading,
      isSending,
      isLoggedIn,
    },
    actions: {
      onContactSupportClick,
      getContactUsSections,
      triggerSupportInitiatedEvent: () => analytics.trigger(EVENT_MAP.SUPPORT_INITIATED),
      onDropDownSelect: (choice: string) => setCategory(choice),
      onFormSubmit: (values: IUserDetails) => sendUserQuery({ ...values, category }),
    },
  };
}
