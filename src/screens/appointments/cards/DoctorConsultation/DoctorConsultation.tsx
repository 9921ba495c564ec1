import { StyleSheet, View } from 'react-native';

import { address, needed, record, text } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

const doctorConsultation = record({ data: needed(record({ title: text, text, ctaBtnText: text, image: address })) });

export type IDoctorConsultationProps = WidgetProps<
  typeof doctorConsultation,
  { onConsultNowClicked: () => unknown },
  { category: string }
>;

/** Offers a consultation, in the colours of the page's category. */
export const DoctorConsultation = behindShape(doctorConsultation, DoctorConsultationView);

function DoctorConsultationView({ data, actions, dynamicState }: IDoctorConsultationProps) {
  const styles = useThemedStyleSheet(generateStyles, { category: text(dynamicState.category) ?? 'hair' });
  return (
    <View style={styles.card}>
      <OptimizedImage source={{ uri: data.image }} viewWidth="HALF" resizeMode="contain" style={styles.picture} />
      <Typography variant="subheading-bold" style={styles.text}>
        {data.title}
      </Typography>
      <Typography variant="tag-regular" style={[styles.text, styles.faint]}>
        {data.text}
      </Typography>
      <CustomPressable hitSlop={6} style={styles.button} onPress={() => actions.onConsultNowClicked?.()}>
        <Typography variant="cta-label-sm" style={styles.label}>
          {data.ctaBtnText}
        </Typography>
      </CustomPressable>
    </View>
  );
}
DoctorConsultationView.actions = ['onConsultNowClicked'];
DoctorConsultationView.context = ['category'];

function generateStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, { category }: { category: string }) {
  const accent = COLOR.CATEGORY(category)[400];
  return StyleSheet.create({
    card: {
      alignSelf: 'stretch',
      gap: SIZE[1],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: accent,
    },
    text: { width: '60%', color: COLOR.NEUTRALS.WHITE },
    faint: { opacity: 0.7 },
    button: {
      alignSelf: 'flex-start',
      marginTop: SIZE[1],
      paddingVertical: SIZE[1],
      paddingHorizontal: SIZE[2],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    label: { color: accent },
    picture: { position: 'absolute', right: -SIZE[1], bottom: -SIZE[1], width: SIZE[16], height: SIZE[16] },
  });
}
