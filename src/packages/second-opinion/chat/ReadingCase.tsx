/*
 * Lays a centred card over the conversation while the consultation's status is 'READING_CASE', and
 * draws nothing otherwise. It follows the store by itself, so the chat that places it needn't pass
 * the status on.
 */
import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { StateAnimation } from '../consultation/states/StateAnimation';
import { useConsultationStore } from '../shell/stores/useConsultationStore';
import { getConfig, useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';
import { SO_STRINGS } from '../shell/strings';

export function ReadingCase() {
  const styles = useThemedStyleSheet(generateStyles);
  const isReading = useConsultationStore(({ consultationData }) => consultationData.status === 'READING_CASE');
  // The built-in text steps in only if this is null or undefined; an empty configured text would
  // be shown as it is.
  const configured = useDynamicConfigStore(getConfig)?.screenConfigs?.consultation?.doctorIsReadingYourCase;
  if (!isReading) return null;
  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      <View style={styles.card}>
        <StateAnimation name="doctorReadingYourCase" />
        <Typography variant="body-base-light" style={styles.text}>
          {configured ?? SO_STRINGS.doctorIsReadingYourCase}
        </Typography>
      </View>
    </View>
  );
}

/**
 * The layer has no background of its own, so the conversation stays visible around the card, which
 * takes three quarters of the width.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    layer: { alignItems: 'center', justifyContent: 'center' },
    card: {
      width: '75%',
      alignItems: 'center',
      gap: SIZE[1],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    text: { textAlign: 'center' },
  });
