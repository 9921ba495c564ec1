import { StyleSheet, View } from 'react-native';

import { ClearOfKeyboard } from '@/lumo/src/components/common/ClearOfKeyboard';
import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import Loading from '@/lumo/src/components/common/Loading';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { useContactSupportClick } from '@/shared/account/useContactSupportClick';

import { ContactSupport } from '../contact/ContactSupport';
import { FAQHeader } from './FAQHeader';
import { FAQListing } from './FAQListing';
import { FAQSearch } from './FAQSearch';
import { FAQTabs } from './FAQTabs';
import { useFAQPage } from './useFAQPage';

/** What customers often ask, by topic or by search. */
export function FAQ() {
  const styles = useThemedStyleSheet(generateStyles);
  const { state, actions } = useFAQPage();
  const { onContactSupportClick } = useContactSupportClick();
  return (
    <View style={styles.page}>
      <FAQHeader
        title={state.title}
        // The contacts come with the questions: without them the sheet would be empty.
        buttonLabel={state.hasFailed ? undefined : state.buttonLabel}
        isSearchOpen={state.isSearchOpen}
        actions={{ ...actions, onSearch: actions.onSearchButtonClicked }}
      />
      {state.isSearchOpen ? (
        <FAQSearch
          searchValue={state.searchValue}
          actions={{ onClose: actions.onClose, setSearchValue: actions.onSetSearchValue }}
        />
      ) : (
        <FAQTabs
          tabData={state.tabsData}
          activeOption={state.activeOption}
          actions={{ setFaqTabs: actions.onFaqTabsChange }}
        />
      )}
      <ClearOfKeyboard>
        {state.hasFailed && <LoadFailure onRetry={actions.onTryAgain} />}
        {state.activeQuestions.length > 0 && (
          // Another topic begins at its top.
          <FAQListing key={state.activeOption} activeQuestions={state.activeQuestions} />
        )}
      </ClearOfKeyboard>
      <Loading isLoading={state.loading} mayLeave />
      <ContactSupport
        isVisible={state.isHelpOpen}
        contactData={state.contactSupportData?.contact}
        socialData={state.contactSupportData?.social}
        actions={{ onClose: actions.onHelpClose, onContactSupportClick }}
      />
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR } }: ITheme) =>
  StyleSheet.create({ page: { flex: 1, backgroundColor: COLOR.BACKGROUND[500] } });
