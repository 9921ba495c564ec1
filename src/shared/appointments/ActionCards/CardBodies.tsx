import type { ReactNode } from 'react';
import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { type ActionCardData, APPOINTMENT_DETAILS_CONSTANTS } from '@/stores/appointments';

import { generateStyles } from './styles';

export function PrescriptionBody({ card: { details = {} } }: { card: ActionCardData }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <>
      <View style={styles.row}>
        <OptimizedImage testID="bannerImage" source={{ uri: details.image }} viewWidth="SMALL" style={styles.picture} />
        <Typography testID="subTitle" variant="body-base-light" style={styles.rest}>
          <RenderHtml>{details.prescriptionText}</RenderHtml>
        </Typography>
      </View>
      <View style={styles.lines}>
        <Typography variant="x-small">{details.diagnosisText}</Typography>
        <Typography variant="body-base-regular">{details.diagnosis}</Typography>
      </View>
    </>
  );
}

function DetailLine({ text, testID }: { text?: string; testID?: string }) {
  const { SECONDARY_TEXT } = useTheme().DLS.COLOR.TEXT;
  if (!text) return null;
  return (
    <Typography testID={testID} variant="body-base-light" color={SECONDARY_TEXT}>
      {text}
    </Typography>
  );
}

export function AppointmentBody({ card, editButton }: { card: ActionCardData; editButton: ReactNode }) {
  const { type, cta = {}, details = {}, isCardInList } = card;
  const styles = useThemedStyleSheet(generateStyles);
  const { BLACK } = useTheme().DLS.COLOR.NEUTRALS;
  const isWarningFirst = type === APPOINTMENT_DETAILS_CONSTANTS.RESCHEDULE;
  const divider = <View testID="divider" style={styles.divider} />;
  return (
    <>
      <View style={styles.top}>
        <View style={[styles.rest, styles.lines]}>
          <View style={styles.reference}>
            <Typography testID="appointmentId" variant="body-base-bold">
              <RenderHtml>{details.appointmentReference}</RenderHtml>
            </Typography>
            {cta.showAudioCallIcon && (
              <View style={styles.chip}>
                <Typography variant="x-small">audio call</Typography>
              </View>
            )}
          </View>
          <DetailLine testID="appointmentTime" text={details.appointmentTime} />
          <DetailLine testID="appointmentDate" text={details.appointmentDate} />
          <DetailLine text={details.extraText} />
        </View>
        {cta.edit && editButton}
      </View>
      <View style={[styles.bottom, isCardInList && styles.pinned]}>
        {!isWarningFirst && divider}
        {!!cta.warningText && (
          <View style={styles.row}>
            {cta.warningIcon && (
              <OptimizedImage source={{ uri: cta.warningIcon }} viewWidth="SMALL" style={styles.warningIcon} />
            )}
            <Typography
              testID="warningText"
              variant="body-base-regular"
              color={cta.warningTextColor ?? BLACK}
              style={styles.rest}
            >
              {cta.warningText}
            </Typography>
          </View>
        )}
        {isWarningFirst && divider}
        {!!cta.ctaSubText && (
          <Typography testID="ctaSubText" variant="body-base-light">
            {cta.ctaSubText}
          </Typography>
        )}
      </View>
    </>
  );
}
