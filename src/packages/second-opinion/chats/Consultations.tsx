import type { ReactNode } from 'react';
import { RefreshControl, ScrollView, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import EmptyLoading from '@/lumo/src/components/core/EmptyLoading';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { ConsultationListItem } from '../shell/data/consultationList';
import { FailureView } from '../shell/FailureView';
import { getConfig, useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';
import { SO_STRINGS } from '../shell/strings';
import { ConsultationItem } from './ConsultationItem';
import { generateStyles } from './Consultations.styles';
import { useConsultations } from './useConsultations';

function EmptyConsultations({ text }: { text?: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  const picture = useDynamicConfigStore(getConfig)?.assets?.images?.emptyState;
  return (
    <View style={styles.empty}>
      {!!picture && <OptimizedImage source={{ uri: picture }} resizeMode="contain" style={styles.emptyPicture} />}
      <Typography variant="body-base-regular" style={styles.emptyText}>
        {text || SO_STRINGS.noPatientsRequestsYet}
      </Typography>
    </View>
  );
}

function Group({ title, children }: { title: string; children: readonly ReactNode[] }) {
  const styles = useThemedStyleSheet(generateStyles);
  if (children.length === 0) return null;
  return (
    <>
      <Typography role="heading" variant="body-base-bold">
        {title}
      </Typography>
      <View style={styles.card}>{children}</View>
    </>
  );
}

const rowOf = ({ doctor_name, doctor_img, created_at }: ConsultationListItem) => ({
  name: doctor_name,
  avatar: doctor_img,
  /** "Tue Mar 05 2024" */
  time: created_at && new Date(created_at).toDateString(),
});

/** The home's tab of the customer's consultations. */
export function Consultations({ isActive }: { isActive: boolean }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { loading, hasFailed, activeConsultations, closedConsultations, onRefetch, ...presses } = useConsultations({
    isActive,
  });

  if (activeConsultations.length + closedConsultations.length === 0) {
    if (loading) return <EmptyLoading />;
    return hasFailed ? <FailureView onRetry={onRefetch} /> : <EmptyConsultations text={SO_STRINGS.noActiveChats} />;
  }
  return (
    <ScrollView
      testID="consultations"
      contentContainerStyle={styles.list}
      refreshControl={<RefreshControl refreshing={loading} onRefresh={onRefetch} />}
    >
      <Group title={SO_STRINGS.activeSessions}>
        {activeConsultations.map((entry, index) => (
          <ConsultationItem
            key={entry.id}
            {...rowOf(entry)}
            viewPrescription={false}
            lastItem={index === activeConsultations.length - 1}
            onChatPress={presses.onActiveConsultPress(index)}
          />
        ))}
      </Group>
      <Group title={SO_STRINGS.closedSessions}>
        {closedConsultations.map((entry, index) => (
          <ConsultationItem
            key={entry.id}
            {...rowOf(entry)}
            ctaText={entry.ctaText ?? SO_STRINGS.viewPrescription}
            ratingCta={entry.ratingCta}
            lastItem={index === closedConsultations.length - 1}
            onChatPress={presses.onCompletedConsultPress(index)}
            handleRatingSelection={presses.handleRatingSelection(index)}
            openFeedback={presses.openFeedback(index)}
          />
        ))}
      </Group>
    </ScrollView>
  );
}
