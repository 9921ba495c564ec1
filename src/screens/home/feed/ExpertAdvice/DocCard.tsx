import { StyleSheet, View } from 'react-native';

import ImageContainerV2 from '@/lumo/src/components/common/ImageContainerV2';
import Star from '@/lumo/src/components/common/Star';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';

export interface IDocCardProps {
  image?: string;
  name?: string;
  rating?: number | string;
  specialist?: string;
  description?: string;
}

export const RatingIcon = () => <Star width={12} height={12} />;

export function DocCard({ image, name, rating = 0, specialist, description }: IDocCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { SECONDARY_TEXT } = useTheme().DLS.COLOR.TEXT;
  if (!textOf(name)) return null;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <ImageContainerV2 image={image} stylesConfig={{ width: 11, height: 11 }} />
        <View style={styles.texts}>
          <Typography variant="body-base-bold">{name}</Typography>
          <View style={styles.facts}>
            <RatingIcon />
            <Typography variant="tag-regular" color={SECONDARY_TEXT}>
              {textOf(rating)}
            </Typography>
            <View style={styles.line} />
            <Typography variant="tag-regular" color={SECONDARY_TEXT} style={styles.specialist}>
              {textOf(specialist)}
            </Typography>
          </View>
        </View>
      </View>
      <Typography variant="body-base-regular" color={SECONDARY_TEXT} numberOfLines={3}>
        {textOf(description)}
      </Typography>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      width: SIZE[34],
      gap: SIZE[1],
      marginRight: SIZE[1],
      padding: SIZE[1.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.PILLS.BACKGROUND_DISABLED,
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5] },
    texts: { flex: 1, gap: SIZE[0.5] },
    facts: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.5] },
    line: { width: STROKE[2], height: SIZE[1.5], backgroundColor: COLOR.TEXT.SECONDARY_TEXT },
    specialist: { flex: 1 },
  });
