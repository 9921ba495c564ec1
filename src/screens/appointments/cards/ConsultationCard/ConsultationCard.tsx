import { ScrollView, StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface IConsultationCardProps {
  data?: readonly ({ image?: string; title?: string; subtext?: string } | null | undefined)[];
}

/** A row of small cards about a consultation. */
export function ConsultationCard({ data = [] }: IConsultationCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {data.map(
        (item, place) =>
          item && (
            <View key={place} style={styles.card}>
              <OptimizedImage source={{ uri: item.image }} viewWidth="HALF" resizeMode="contain" style={styles.image} />
              {!!item.title && <Typography variant="subheading-bold">{item.title}</Typography>}
              {!!item.subtext && (
                <Typography variant="tag-regular" style={styles.subtext}>
                  {item.subtext}
                </Typography>
              )}
            </View>
          ),
      )}
    </ScrollView>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { gap: SIZE[1] },
    card: {
      gap: SIZE[0.5],
      width: SIZE[18],
      padding: SIZE[1.5],
      borderWidth: SIZE[0.12],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    image: { width: SIZE[6], height: SIZE[6], marginBottom: SIZE[0.5] },
    subtext: { color: COLOR.TEXT.SECONDARY_TEXT },
  });
