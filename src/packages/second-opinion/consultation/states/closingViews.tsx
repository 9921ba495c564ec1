import { useQuery } from '@tanstack/react-query';
import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { ConsultationData } from '../../shell/consultationRecord';
import { getConsultationEndSummary } from '../../shell/data/consultationSummaries';
import { getConfig, useDynamicConfigStore } from '../../shell/stores/useDynamicConfigStore';
import { SO_STRINGS } from '../../shell/strings';
import { GO_BACK, useActionsWhileFocused } from '../../shell/useActions';
import { summaryPage } from '../summaryPage';
import { useAfterDelay } from '../useAfterDelay';
import { StateAnimation } from './StateAnimation';
import { StateFrame } from './StateFrame';
import { generateStyles } from './states.styles';

/** Milliseconds. */
const BEFORE_SUMMARY = 5000;
const BEFORE_LEAVING = 10_000;

function useSessionEnded({ consultationId = '', source }: ConsultationData): void {
  const { genericCtaHandler } = useActionsWhileFocused();
  const { data, isLoading } = useQuery({
    queryKey: ['so', 'end-summary', consultationId],
    queryFn: () => getConsultationEndSummary(consultationId),
    enabled: Boolean(source && consultationId),
    gcTime: 0,
  });
  const sent = data?.data.cta;
  const cta = sent?.action ? sent : { action: 'REPLACE_NAV', actionData: summaryPage(consultationId), label: '' };
  useAfterDelay(BEFORE_SUMMARY, () => genericCtaHandler(cta, 'SessionEnded'), !isLoading);
}

export function ConsultationSessionEnded({ record }: { record: ConsultationData }) {
  const styles = useThemedStyleSheet(generateStyles);
  useSessionEnded(record);
  return (
    <StateFrame>
      <StateAnimation name="sessionCompleteTick" />
      <Typography role="heading" variant="heading-sm-bold" style={styles.text}>
        {SO_STRINGS.yourSessionEnded}
      </Typography>
    </StateFrame>
  );
}

function useConsultationPrescriptionPending({ consultationId }: ConsultationData) {
  const { genericActionHandler } = useActionsWhileFocused();
  const onViewSessionSummary = () =>
    genericActionHandler({ actionName: 'REPLACE_NAV', params: summaryPage(consultationId) });
  useAfterDelay(BEFORE_SUMMARY, onViewSessionSummary);
  return { onViewSessionSummary };
}

export function ConsultationPrescriptionPending({ record }: { record: ConsultationData }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { onViewSessionSummary } = useConsultationPrescriptionPending(record);
  return (
    <StateFrame>
      <StateAnimation name="waitingForDoctorsPrescription" />
      <Typography role="heading" variant="subheading-bold" style={styles.text}>
        {SO_STRINGS.doctorIsPreparingYourPrescription}
      </Typography>
      <View style={styles.button}>
        <Button fullWidth label={SO_STRINGS.viewSessionSummary} onPress={onViewSessionSummary} />
      </View>
    </StateFrame>
  );
}

/** The poll brings this state while the customer may still be telling why. Their text isn't taken from them. */
function useConsultationPatientRejected(isWritingFeedback: boolean): void {
  const { genericActionHandler } = useActionsWhileFocused();
  useAfterDelay(BEFORE_LEAVING, () => genericActionHandler(GO_BACK), !isWritingFeedback);
}

export function PatientRejected({ isWritingFeedback }: { isWritingFeedback: boolean }) {
  const styles = useThemedStyleSheet(generateStyles);
  useConsultationPatientRejected(isWritingFeedback);
  return (
    <StateFrame>
      <Typography variant="subheading-bold" style={styles.text}>
        {useDynamicConfigStore(getConfig)?.patientRejectedMessage}
      </Typography>
    </StateFrame>
  );
}
