import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface IDocProfileInfoCardProps {
  image?: string;
  name?: string;
  education?: string;
  description?: string;
}

/** Introduces a doctor. */
export function DocProfileInfoCard({ image, name, education, description }: IDocProfileInfoCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.card, !!image && styles.underPhoto]}>
      <OptimizedImage source={{ uri: image }} viewWidth="HALF" style={styles.photo} />
      {!!name && (
        <Typography variant="subheading-bold" style={styles.accent}>
          {name}
        </Typography>
      )}
      {!!education && (
        <Typography variant="body-base-regular" style={styles.accent}>
          {education}
        </Typography>
      )}
      {!!description && (
        <Typography variant="body-base-regular" style={styles.description}>
          {description}
        </Typography>
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    card: { width: '100%', padding: SIZE[2], borderRadius: BORDER_RADIUS[2], backgroundColor: COLOR.BACKGROUND[200] },
    underPhoto: { marginTop: SIZE[5], paddingTop: SIZE[6] },
    photo: {
      position: 'absolute',
      top: -SIZE[5],
      left: SIZE[2],
      width: SIZE[10],
      height: SIZE[10],
      borderRadius: SIZE[5],
    },
    accent: { color: COLOR.CATEGORY('hair')[400] },
    description: { marginTop: SIZE[1], color: COLOR.TEXT.SECONDARY_TEXT },
  });
