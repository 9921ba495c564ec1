import { useEffect, useState } from 'react';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import { useTheme } from '@/lumo/src/theme';
import { whenCustomerLeaves } from '@/session/customer';
import { useRawUserStore } from '@/session/user';
import { AppointmentDetailsProvider, IA_QuestionsProvider, IAProvider } from '@/stores/appointments';

import { RescheduleForm } from './RescheduleForm';
import { clearTokenOfTabs, useTokenOfTabs } from './useTokenOfTabs';

/** The sheet in which a reschedule link ends. */
export function RescheduleOverlay() {
  const { BACKGROUND } = useTheme().DLS.COLOR;
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const token = useTokenOfTabs();
  const [visit, setVisit] = useState({ number: 0, token: '', isOpen: false });

  const [lastToken, setLastToken] = useState<string>();
  if (token !== lastToken) {
    setLastToken(token);
    if (token && isLoggedIn) setVisit({ number: visit.number + 1, token, isOpen: true });
  }
  useEffect(() => {
    if (token) clearTokenOfTabs();
  }, [token]);
  useEffect(() => whenCustomerLeaves(() => setVisit(({ number }) => ({ number, token: '', isOpen: false }))), []);

  // A late answer closes no sheet but its own.
  const close = () => setVisit((now) => (now.number === visit.number ? { ...now, isOpen: false } : now));
  return (
    <BaseBottomSheet
      visible={visit.isOpen}
      showDash={false}
      backgroundColor={BACKGROUND[200]}
      onBackButtonPress={close}
      onBackdropPress={close}
    >
      {/* The root's contexts surround the screens alone. These show the same store. */}
      <AppointmentDetailsProvider>
        <IAProvider>
          <IA_QuestionsProvider>
            {!!visit.token && <RescheduleForm key={visit.number} scheduleToken={visit.token} onClose={close} />}
          </IA_QuestionsProvider>
        </IAProvider>
      </AppointmentDetailsProvider>
    </BaseBottomSheet>
  );
}
