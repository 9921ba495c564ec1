import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface IAdviceProps {
  image?: string;
  /** Tells the entries of a list apart. */
  title?: string;
  text?: string;
}

export interface IAdviceListProps {
  data?: readonly IAdviceProps[];
}

export function DiagnosisReportAdvice({ image, title, text }: IAdviceProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.row}>
      <OptimizedImage source={{ uri: image }} viewWidth="SMALL" style={styles.icon} />
      <View style={styles.texts}>
        <Typography variant="subheading-bold" style={styles.title}>
          {title}
        </Typography>
        <Typography variant="body-base-light" style={styles.text}>
          {text}
        </Typography>
      </View>
    </View>
  );
}

export function DiagnosisReportAdviceList({ data = [] }: IAdviceListProps) {
  return (
    <View>
      {data.map(({ image, title, text }) => (
        <DiagnosisReportAdvice key={`key_${title}`} image={image} title={title} text={text} />
      ))}
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', width: '100%', marginBottom: SIZE[2], paddingHorizontal: SIZE[2] },
    icon: { width: SIZE[3.5], height: SIZE[3.5], marginRight: SIZE[2] },
    texts: { flexShrink: 1 },
    title: { minHeight: SIZE[3.5], marginTop: SIZE[0.25] },
    text: { paddingRight: SIZE[1], color: COLOR.TEXT.SECONDARY_TEXT },
  });
