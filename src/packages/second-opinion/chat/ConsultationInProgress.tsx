/*
 * Decides from the consultation's status what the live chat offers, and holds the dialog for
 * ending the session. The tracker's request to end opens the dialog, and only its confirmation
 * submits `endSession`. Withdrawing is possible until the session runs, ending it only while it
 * runs.
 */
import { useState } from 'react';

import { endSession } from '../consultation/ending/endSession';
import { EndSessionModal } from '../consultation/ending/EndSessionModal';
import type { Id } from '../shell/data/consultation';
import { useSubmission } from '../shell/data/useSubmission';
import { useConsultationStore } from '../shell/stores/useConsultationStore';
import { getConfig, useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';
import { ChatInterface } from './ChatInterface';

type IInProgressProps = Record<'onGoBack' | 'onViewPrescription' | 'onMenuPress' | 'onWithdraw', () => void>;

function useConsultationInProgress(consultationId: Id, isRunning: boolean) {
  const [endSessionModal, setEndSessionModal] = useState(false);
  // Setting state while drawing makes React draw again at once, and the condition stops it from
  // repeating. Without this, a dialog left open when the session stopped would reappear should the
  // status return to running.
  if (endSessionModal && !isRunning) setEndSessionModal(false);
  const onEndSessionReject = () => setEndSessionModal(false);
  const [{ isLoading }, { onSubmit }] = useSubmission(endSession, onEndSessionReject);
  return {
    endSessionModal,
    isEnding: isLoading,
    onEndSession: () => setEndSessionModal(true),
    onEndSessionAccept: () => onSubmit(consultationId),
    onEndSessionReject,
  };
}

/** The live chat, from the doctor's reading of the case to the end of the session. */
export function ConsultationInProgress({ onWithdraw, ...handlers }: IInProgressProps) {
  const { consultationId = '', group, status } = useConsultationStore((state) => state.consultationData);
  // While the session runs, neither flag hides anything. Before and after, `onlyCC` swaps the
  // parts: if set, the composer stays and the tracker and reading notice go; if not, the composer
  // goes and those two stay.
  const { onlyCC, showConsultMenu } = useDynamicConfigStore(getConfig)?.screenConfigs?.consultation ?? {};
  const isRunning = status === 'CONSULT_IN_PROGRESS';
  const ending = useConsultationInProgress(consultationId, isRunning);
  if (!group) return null;
  return (
    <>
      <ChatInterface
        {...handlers}
        group={group}
        onEndSession={ending.onEndSession}
        onWithdraw={isRunning ? undefined : onWithdraw}
        showConsultationMenu={isRunning && showConsultMenu}
        hideMessageComposer={!isRunning && !onlyCC}
        hideDoctorReadingCase={!isRunning && onlyCC}
        hideSessionTracker={!isRunning && onlyCC}
      />
      {isRunning && (
        <EndSessionModal
          modalVisible={ending.endSessionModal}
          isEnding={ending.isEnding}
          onCloseModal={ending.onEndSessionReject}
          onCancel={ending.onEndSessionReject}
          onEndSession={ending.onEndSessionAccept}
        />
      )}
    </>
  );
}
