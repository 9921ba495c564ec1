/*
 * Shows one consultation in the view its status calls for. The screen checks the route's params,
 * `useConsultation` supplies the record and the handlers, and `StateView` picks the view; until
 * there is a record, a spinner or a failure with a retry is shown. The withdrawal dialog stands
 * beside the view, not inside it, so it stays open when a new status swaps the view.
 */
import { filledText, identifier, record as recordShape } from '@/core/shape';
import type { IScreenProps } from '@/navigation/routeTable';

import { ConsultationArchive } from '../chat/ConsultationArchive';
import { ConsultationInProgress } from '../chat/ConsultationInProgress';
import { AppLayoutLocal } from '../shell/AppLayoutLocal';
import type { ConsultationData } from '../shell/consultationRecord';
import type { Id } from '../shell/data/consultation';
import { FailureView } from '../shell/FailureView';
import { getConfig, useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';
import { ConsultationEndConfirmation } from './ending/ConsultationEndConfirmation';
import { isLiveChat } from './recordChanges';
import { ConsultationPrescriptionPending, ConsultationSessionEnded, PatientRejected } from './states/closingViews';
import { ConsultationDoctorRejected } from './states/ConsultationDoctorRejected';
import { ConsultationInitiated } from './states/ConsultationInitiated';
import { Spinner } from './states/Spinner';
import { StateFrame } from './states/StateFrame';
import { useConsultation } from './useConsultation';

export const routeParams = recordShape({ consultationId: identifier, source: filledText });

interface IStateViewProps {
  record: ConsultationData;
  screen: ReturnType<typeof useConsultation>;
}

function StateView({ record, screen }: IStateViewProps) {
  const { onGoBack, onViewPrescription, onMenuPress, onWithdraw } = screen;
  const onlyCC = useDynamicConfigStore(getConfig)?.screenConfigs?.consultation?.onlyCC;
  // Has to come before the switch, because `onlyCC` widens what counts as live. A consultation
  // that is still `CONSULT_INITIATED` then gets the chat, where the switch would give it the
  // waiting view.
  if (isLiveChat(record.status, onlyCC)) {
    return <ConsultationInProgress {...{ onGoBack, onViewPrescription, onMenuPress, onWithdraw }} />;
  }
  switch (record.status) {
    case 'CONSULT_INITIATED':
      return <ConsultationInitiated onWithdraw={onWithdraw} />;
    case 'DOCTOR_REJECTED':
    case 'SYSTEM_REJECTED':
      return <ConsultationDoctorRejected doctorId={record.doctorId} />;
    case 'CONSULT_COMPLETED':
      return <ConsultationSessionEnded record={record} />;
    case 'PRESCRIPTION_PENDING':
      return <ConsultationPrescriptionPending record={record} />;
    // The record can have this status while the patient is still writing the feedback, so the view
    // is told whether the dialog is open.
    case 'PATIENT_REJECTED':
      return <PatientRejected isWritingFeedback={screen.showEndConsultationModal} />;
    case 'INACTIVE':
    case 'COMPLETED':
      return <ConsultationArchive onViewPrescription={onViewPrescription} />;
    case 'SETTING_UP':
      return <Spinner />;
    // A status without a case of its own gets the bare frame, so the screen still draws something.
    default:
      return <StateFrame />;
  }
}

function Consultation({ consultationId, source }: { consultationId: Id; source?: string }) {
  const screen = useConsultation({ consultationId, source });
  const { record } = screen;
  // A failure replaces the screen only while there is no record; later ones leave the view
  // standing.
  if (!record) return screen.hasFailed ? <FailureView hasBackButton onRetry={screen.retry} /> : <Spinner />;
  return (
    <>
      <StateView record={record} screen={screen} />
      <ConsultationEndConfirmation
        consultationId={consultationId}
        modalVisible={screen.showEndConsultationModal}
        onClose={screen.onCloseConsultationModal}
      />
    </>
  );
}

/**
 * A new id changes the key, which mounts `Consultation` afresh: an open dialog or a loaded record
 * does not carry over.
 */
export function ConsultationScreen({ route }: IScreenProps) {
  const { consultationId = '', source } = routeParams(route.params) ?? {};
  return (
    <AppLayoutLocal hideHeader>
      {/* A link can put another consultation into the open screen. */}
      <Consultation key={consultationId} consultationId={consultationId} source={source} />
    </AppLayoutLocal>
  );
}
