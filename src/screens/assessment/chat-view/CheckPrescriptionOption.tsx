import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { FormQuestionInstance } from '@/stores/form-questions';

interface ICheckPrescriptionOptionProps {
  state: { details?: FormQuestionInstance['prescriptionDetails']; cta?: FormQuestionInstance['cta'] };
  actions: { onCTAClick?: (action: string, actionData: Record<string, unknown>) => unknown };
}

/** A prescription that the customer can go on with, in place of the chat. */
export function CheckPrescriptionOption({ state: { details = {}, cta }, actions }: ICheckPrescriptionOptionProps) {
  const { COLOR } = useTheme().DLS;
  const styles = useThemedStyleSheet(getStyles);
  const { action = '', appNavigationData } = cta?.link ?? {};
  return (
    <View style={styles.card}>
      <View style={styles.doctor}>
        <OptimizedImage source={{ uri: details.image }} viewWidth="SMALL" style={styles.image} />
        <View style={styles.texts}>
          <Typography variant="body-base-regular">
            <RenderHtml>{details.prescriptionText}</RenderHtml>
          </Typography>
          <Typography variant="subheading-bold">{details.doctorName}</Typography>
          <Typography variant="tag-bold" color={COLOR.PRIMARY[500]}>
            {details.doctorCredentials}
          </Typography>
          <Typography variant="tag-regular" color={COLOR.TEXT.DISABLED_TEXT}>
            {details.doctorSubText}
          </Typography>
        </View>
      </View>
      <View>
        <Typography variant="x-small">{details.diagnosisText}</Typography>
        <Typography variant="body-base-regular">{details.diagnosis}</Typography>
      </View>
      {cta && (
        <CustomPressable
          style={styles.button}
          onPress={() => actions.onCTAClick?.(action, { ...appNavigationData, shouldReplace: true })}
        >
          <Typography variant="cta-label-sm" color={COLOR.NEUTRALS.WHITE}>
            {cta.text}
          </Typography>
        </CustomPressable>
      )}
    </View>
  );
}

const getStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      gap: SIZE[1.5],
      padding: SIZE[2],
      borderWidth: STROKE[1],
      borderColor: COLOR.PRIMARY[500],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    doctor: { flexDirection: 'row', gap: SIZE[1.5] },
    image: { width: SIZE[5], height: SIZE[5], borderRadius: BORDER_RADIUS[1] },
    texts: { flex: 1 },
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: SIZE[5.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
  });
