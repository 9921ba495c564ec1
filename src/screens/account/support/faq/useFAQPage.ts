import { useMemo, useState } from 'react';

import { useBottomSheetController } from '@/lumo/src/hooks';
import { useGoBack } from '@/navigation/hooks';

import { useFaqPageData } from './faqRequest';
import { getAllQuestions, getFilteredQuestions, getFilteredQuestionsByQuery } from './questions';

const ALL = 'All';

export function useFAQPage() {
  const goBack = useGoBack();
  const { data, isFetching, isError, refetch } = useFaqPageData();
  const [activeOption, setActiveOption] = useState(ALL);
  const [isSearchOpen, setIsSearchOpen] = useState(false);
  const [searchValue, setSearchValue] = useState('');
  // The last text that was more than blanks: its findings stay while the field is empty.
  const [query, setQuery] = useState('');
  const [isHelpOpen, openHelp, closeHelp] = useBottomSheetController();
  const tabsData = data?.faqQuestions;

  // The accordion closes its open answer whenever it gets another list.
  const activeQuestions = useMemo(() => {
    if (!tabsData) return [];
    if (query) return getFilteredQuestionsByQuery(query, getAllQuestions(tabsData));
    return activeOption === ALL ? getAllQuestions(tabsData) : getFilteredQuestions(activeOption, tabsData);
  }, [tabsData, query, activeOption]);

  return {
    state: {
      title: 'FAQs',
      buttonLabel: 'Need help?',
      tabsData,
      activeOption,
      isSearchOpen,
      searchValue,
      activeQuestions,
      loading: isFetching,
      hasFailed: isError && !isFetching,
      isHelpOpen,
      contactSupportData: data?.contactSupport,
    },
    actions: {
      onBackButtonPress: () => goBack(),
      onSearchButtonClicked: () => setIsSearchOpen(true),
      onHelpButtonPress: openHelp,
      onHelpClose: closeHelp,
      onTryAgain: () => void refetch({ cancelRefetch: false }),
      onFaqTabsChange: (title: string) => setActiveOption(title === activeOption ? ALL : title),
      onSetSearchValue: (text: string) => {
        setSearchValue(text);
        if (text.trim()) setQuery(text);
      },
      onClose: () => {
        setIsSearchOpen(false);
        setSearchValue('');
        setQuery('');
      },
    },
  };
}
