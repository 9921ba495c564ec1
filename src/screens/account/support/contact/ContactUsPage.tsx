import { useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';

import { ClearOfKeyboard } from '@/lumo/src/components/common/ClearOfKeyboard';
import Loading from '@/lumo/src/components/common/Loading';
import Section from '@/lumo/src/components/common/Section';
import { useTheme } from '@/lumo/src/theme';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { ContactUs } from './ContactUs';
import { ContactUsForm } from './ContactUsForm';
import { useContactUsPage } from './useContactUsPage';

const HEADING = { topMargin: 0, topPadding: 10, maxLinesOfSubtext: 3, backgroundColor: 'white' };

/** The ways to reach us. A guest can also write from here. */
export function ContactUsPage() {
  const { WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  const { state, actions } = useContactUsPage();
  const { isLoggedIn } = state;

  const arrive = useEffectEvent(() => analytics.trigger(EVENT_MAP.CONTACT_US_VIEWED, { isLoggedIn }));
  useEffect(() => arrive(), []);

  return (
    <ClearOfKeyboard>
      <ScrollView keyboardShouldPersistTaps="handled" style={{ backgroundColor: WHITE }}>
        <Section title={state.title} subtext={state.subtext} config={HEADING} />
        {!isLoggedIn && (
          <ContactUsForm categories={state.categories} dynamicState={{ category: state.category }} actions={actions} />
        )}
        <ContactUs
          contactData={state.contactData}
          socialData={state.socialData}
          whatsAppData={state.whatsAppData}
          sectionsState={state.sectionsState}
          actions={actions}
        />
      </ScrollView>
      <Loading isLoading={state.isLoading} mayLeave={!state.isSending} />
    </ClearOfKeyboard>
  );
}
