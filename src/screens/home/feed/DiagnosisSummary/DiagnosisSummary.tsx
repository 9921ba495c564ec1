import { StyleSheet, View } from 'react-native';

import ImageContainerV2 from '@/lumo/src/components/common/ImageContainerV2';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';
import { doesObjectExist } from '@/widgets/actions';

interface IDiagnosisSummaryProps {
  diagnosisLabel?: string;
  diagnosisDetails?: { image?: string; stage?: string; diagnosis?: string; diagnosisExplanation?: string } | null;
  reassuranceTextIcon?: string;
  reassuranceText?: string;
}

/** What the customer has, in a few words, and why there is no need to worry. */
export function DiagnosisSummary({
  diagnosisLabel,
  diagnosisDetails,
  reassuranceTextIcon,
  reassuranceText,
}: IDiagnosisSummaryProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { SECONDARY_TEXT } = useTheme().DLS.COLOR.TEXT;
  if (!doesObjectExist(diagnosisDetails)) return null;
  const { image, stage, diagnosis, diagnosisExplanation } = diagnosisDetails;
  return (
    <View style={styles.card}>
      <Typography variant="body-base-regular" color={SECONDARY_TEXT}>
        {textOf(diagnosisLabel)}
      </Typography>
      <View style={styles.row}>
        <View style={styles.stage}>
          <ImageContainerV2 image={image} stylesConfig={{ width: 6, height: 6, image: styles.picture }} />
          <Typography variant="x-small" color={SECONDARY_TEXT}>
            {textOf(stage)}
          </Typography>
        </View>
        <View style={styles.diagnosis}>
          <Typography variant="body-base-regular">{textOf(diagnosis)}</Typography>
          <Typography variant="tag-regular" color={SECONDARY_TEXT}>
            {textOf(diagnosisExplanation)}
          </Typography>
        </View>
      </View>
      <View style={styles.divider} />
      <View style={styles.row}>
        <ImageContainerV2 image={reassuranceTextIcon} stylesConfig={{ width: 2, height: 2 }} />
        <Typography variant="tag-regular" color={SECONDARY_TEXT} style={styles.reassurance}>
          {textOf(reassuranceText)}
        </Typography>
      </View>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) => {
  const border = { borderWidth: STROKE[2], borderColor: COLOR.DIVIDERS.LIGHT };
  return StyleSheet.create({
    card: {
      gap: SIZE[1.5],
      marginHorizontal: SIZE[2],
      marginTop: SIZE[2],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
      ...border,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5] },
    stage: { alignItems: 'center', gap: SIZE[0.5] },
    picture: { borderRadius: BORDER_RADIUS[1], ...border },
    diagnosis: { flex: 1, gap: SIZE[0.5] },
    divider: { height: STROKE[2], backgroundColor: COLOR.DIVIDERS.LIGHT },
    reassurance: { flex: 1 },
  });
};
