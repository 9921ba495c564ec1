import { StyleSheet } from 'react-native';

import Arrow from '@/lumo/src/components/common/Arrow';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface ILastConsultationBannerProps {
  backgroundColor?: string;
  image?: string;
  title?: string;
  onClick?: () => void;
}

/** Leads back to the last consultation. */
export function LastConsultationBanner({ backgroundColor, image, title, onClick }: ILastConsultationBannerProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <CustomPressable style={[styles.banner, !!backgroundColor && { backgroundColor }]} onPress={() => onClick?.()}>
      <OptimizedImage source={{ uri: image }} viewWidth="SMALL" style={styles.image} />
      <Typography variant="cta-label-sm" style={styles.title}>
        {title}
      </Typography>
      <Arrow />
    </CustomPressable>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    banner: {
      flexDirection: 'row',
      alignSelf: 'center',
      alignItems: 'center',
      width: '95%',
      gap: SIZE[1.5],
      padding: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
    },
    image: { width: SIZE[5], height: SIZE[5], borderRadius: BORDER_RADIUS[1] },
    title: { flex: 1, color: COLOR.NEUTRALS.WHITE },
  });
