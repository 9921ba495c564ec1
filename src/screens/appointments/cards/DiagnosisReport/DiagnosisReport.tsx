import { ScrollView, StyleSheet, View } from 'react-native';

import CircularProgressBar, { type ICircularProgressBar } from '@/lumo/src/components/common/CircularProgressBar';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import { DiagnosisReportAdviceList, type IAdviceListProps } from './DiagnosisReportAdvice';

export interface IDiagnosisSectionProps {
  diagnosisHeading?: string;
  diagnosisText?: string;
}

export interface IAdviceSectionProps extends IAdviceListProps {
  adviceHeading?: string;
}

export interface IDiagnosisReportProps {
  heading?: string;
  progressReport?: Pick<
    ICircularProgressBar,
    'value' | 'duration' | 'activeStrokeWidth' | 'inActiveStrokeWidth' | 'inActiveStrokeColor' | 'inActiveStrokeOpacity'
  >;
  diagnosisSection?: IDiagnosisSectionProps;
  adviceSection?: IAdviceSectionProps;
}

/** What the doctor found, and what she advises. */
export function DiagnosisReport({
  heading,
  progressReport: ring,
  diagnosisSection,
  adviceSection,
}: IDiagnosisReportProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS } = useTheme().DLS.COLOR;
  return (
    <ScrollView>
      <View style={styles.top}>
        <Typography variant="heading-md-bold" style={styles.title}>
          {heading}
        </Typography>
        <CircularProgressBar
          measures={heading}
          value={ring?.value ?? 80}
          duration={ring?.duration ?? 100}
          activeStrokeWidth={ring?.activeStrokeWidth ?? 11}
          inActiveStrokeWidth={ring?.inActiveStrokeWidth ?? 11}
          inActiveStrokeColor={ring?.inActiveStrokeColor ?? NEUTRALS.TEXT_FIELD_STROKE}
          inActiveStrokeOpacity={ring?.inActiveStrokeOpacity ?? 1}
        />
      </View>
      <Typography variant="heading-md-bold" style={styles.heading}>
        {diagnosisSection?.diagnosisHeading}
      </Typography>
      <Typography variant="body-base-light" style={styles.diagnosis}>
        {diagnosisSection?.diagnosisText}
      </Typography>
      <View style={styles.divider} />
      <Typography variant="heading-md-bold" style={[styles.heading, styles.aboveAdvice]}>
        {adviceSection?.adviceHeading}
      </Typography>
      <DiagnosisReportAdviceList data={adviceSection?.data} />
    </ScrollView>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: SIZE[2] },
    title: { flexShrink: 1 },
    heading: { marginTop: SIZE[2], paddingHorizontal: SIZE[2] },
    diagnosis: { marginTop: SIZE[1], paddingHorizontal: SIZE[2], color: COLOR.TEXT.SECONDARY_TEXT },
    divider: {
      height: SIZE[0.12],
      marginTop: SIZE[2],
      marginHorizontal: SIZE[1],
      backgroundColor: COLOR.DIVIDERS.LIGHT,
    },
    aboveAdvice: { marginBottom: SIZE[2] },
  });
