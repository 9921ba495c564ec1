import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface IAppointmentInChat {
  image?: string;
  title?: string;
  /** The caption above `date`. */
  appointmentDate?: string;
  date?: string;
  /** The caption above `time`. */
  appointmentTime?: string;
  time?: string;
  backgroundColor?: string;
}

/** An appointment, summed up for a chat's thread. */
export function AppointmentInChat({ image, title, backgroundColor, ...when }: IAppointmentInChat) {
  const styles = useThemedStyleSheet(generateStyles, { backgroundColor });
  const column = (caption?: string, value?: string) => (
    <View style={styles.column}>
      <Typography variant="tag-regular" style={styles.text}>
        {caption}
      </Typography>
      <Typography variant="tag-bold" style={styles.text}>
        {value}
      </Typography>
    </View>
  );
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <OptimizedImage source={{ uri: image }} viewWidth="SMALL" style={styles.image} />
        <Typography variant="subheading-bold" style={styles.text}>
          {title}
        </Typography>
      </View>
      <View style={styles.rule} />
      <View style={styles.columns}>
        {column(when.appointmentDate, when.date)}
        {column(when.appointmentTime, when.time)}
      </View>
    </View>
  );
}

const generateStyles = (
  { DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme,
  { backgroundColor }: { backgroundColor?: string },
) =>
  StyleSheet.create({
    card: {
      alignSelf: 'center',
      gap: SIZE[1],
      width: SIZE[31],
      marginBottom: SIZE[2],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: backgroundColor || COLOR.PRIMARY[500],
    },
    heading: { flexDirection: 'row', alignItems: 'center' },
    image: { width: SIZE[3], height: SIZE[3], marginRight: SIZE[0.75] },
    text: { flexShrink: 1, color: COLOR.NEUTRALS.WHITE, textAlign: 'left' },
    rule: { height: 1, backgroundColor: '#e9ecf1', opacity: 0.3 },
    columns: { flexDirection: 'row', justifyContent: 'space-between', gap: SIZE[1], marginRight: SIZE[3.5] },
    column: { flexShrink: 1 },
  });
