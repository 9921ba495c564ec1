import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface IConsultSpecialistProps {
  title?: string;
  backgroundColor?: string;
  /** No two alike. */
  info?: readonly string[];
}

/** Why to see a specialist. It overlaps the foot of what stands above it. */
export function ConsultSpecialist({ title = '', backgroundColor, info = [] }: IConsultSpecialistProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.block, { backgroundColor }]}>
      <Typography variant="heading-sm-bold" style={styles.text}>
        {title}
      </Typography>
      {info.map((point) => (
        <Typography key={point} variant="tag-regular" style={styles.text}>
          {` - ${point}`}
        </Typography>
      ))}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    block: {
      gap: SIZE[0.5],
      width: '100%',
      marginTop: -SIZE[2],
      padding: SIZE[2],
      borderTopLeftRadius: BORDER_RADIUS[2],
      borderTopRightRadius: BORDER_RADIUS[2],
    },
    text: { color: COLOR.BACKGROUND[200], textAlign: 'left' },
  });
