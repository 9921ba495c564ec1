import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { useConsultationStore } from '../../shell/stores/useConsultationStore';
import { getConfig, useDynamicConfigStore } from '../../shell/stores/useDynamicConfigStore';
import { SO_STRINGS } from '../../shell/strings';
import { type SessionStatus, useSessionTracker } from './useSessionTracker';

interface ITrackerControls {
  /** Without it the prescription isn't offered. */
  onViewPrescription?: () => void;
  onEndSession?: () => void;
  hideEndSession?: boolean;
}

interface ISessionTrackerProps extends ITrackerControls {
  sessionStatus: SessionStatus;
  currentTimer?: string;
}

const PILL_SLOP = { top: 8, bottom: 8 };

export function SessionTracker({ sessionStatus, currentTimer, ...controls }: ISessionTrackerProps) {
  const { onViewPrescription, onEndSession, hideEndSession = false } = controls;
  const styles = useThemedStyleSheet(generateStyles);
  const { prescriptionId, viewPrescriptionCta } = useConsultationStore((state) => state.consultationData);
  const showPrescriptionCta = useDynamicConfigStore(getConfig)?.screenConfigs?.consultation?.showPrescriptionCta;
  const isActive = sessionStatus === 'active';
  const offersEnd = isActive && !hideEndSession;
  const offersPrescription =
    sessionStatus !== 'waiting' && Boolean(prescriptionId && showPrescriptionCta && onViewPrescription);
  if (sessionStatus === 'ended_doctor' && !offersPrescription) return null;

  // Beside two buttons a small phone has no room for the time in the same line.
  const isCrowded = offersEnd && offersPrescription;
  return (
    <View style={styles.strip}>
      <View style={isCrowded ? styles.stacked : styles.inLine}>
        {sessionStatus === 'waiting' && (
          <Typography variant="body-base-regular">{SO_STRINGS.waitingForDoctorToStart}</Typography>
        )}
        {isActive && (
          <>
            <Typography variant={isCrowded ? 'tag-regular' : 'body-base-regular'} numberOfLines={1}>
              {SO_STRINGS.sessionActive}
            </Typography>
            {!isCrowded && <View style={styles.mark} />}
            <Typography role="timer" variant="body-base-regular">
              {currentTimer}
            </Typography>
          </>
        )}
      </View>
      {offersPrescription && (
        <CustomPressable hitSlop={PILL_SLOP} style={[styles.pill, styles.view]} onPress={() => onViewPrescription?.()}>
          <Typography variant="tag-bold" numberOfLines={1} style={styles.viewText}>
            {viewPrescriptionCta?.label || SO_STRINGS.viewPrescription}
          </Typography>
        </CustomPressable>
      )}
      {offersEnd && (
        <CustomPressable hitSlop={PILL_SLOP} style={[styles.pill, styles.end]} onPress={() => onEndSession?.()}>
          <Typography variant="tag-bold" style={styles.endText}>
            {SO_STRINGS.endSession}
          </Typography>
        </CustomPressable>
      )}
    </View>
  );
}

/** It holds the tick, so that nothing else draws again each second. */
export function SessionTrackerC(controls: ITrackerControls) {
  return <SessionTracker {...useSessionTracker()} {...controls} />;
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    strip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[0.75],
      minHeight: SIZE[6],
      paddingHorizontal: SIZE[1.5],
      backgroundColor: COLOR.PRIMARY[100],
    },
    inLine: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    stacked: { flex: 1, paddingVertical: SIZE[0.25] },
    mark: { width: SIZE[0.25], height: SIZE[1], borderRadius: SIZE[0.12], backgroundColor: COLOR.DIVIDERS.DARK },
    pill: {
      maxWidth: '45%',
      paddingHorizontal: SIZE[1.25],
      paddingVertical: SIZE[0.75],
      borderRadius: BORDER_RADIUS[3],
      borderWidth: STROKE[2],
    },
    view: { borderColor: COLOR.SUCCESS[500], backgroundColor: COLOR.SUCCESS[500] },
    viewText: { color: COLOR.NEUTRALS.WHITE },
    end: { borderColor: COLOR.ERROR[500], backgroundColor: COLOR.NEUTRALS.WHITE },
    endText: { color: COLOR.ERROR[500] },
  });
