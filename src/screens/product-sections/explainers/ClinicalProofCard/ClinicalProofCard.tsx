import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { ImageBottomSheet } from './ImageBottomSheet';
import { NextIcon } from './NextIcon';

export interface IClinicalProof {
  id?: string;
  title?: string;
  subtitle?: string;
  image?: string;
  /** The proof as a picture, which is shown in a sheet. */
  targetImage?: string;
  /** Where to read it, when there is no such picture. */
  targetUrl?: string;
}

export interface IClinicalProofCardProps extends IClinicalProof {
  category?: string;
  actions?: { onClinicalProofClick?: (targetUrl?: string) => void };
}

export function ClinicalProofCard(props: IClinicalProofCardProps) {
  const { title = '', subtitle, image, targetImage, targetUrl, category = 'hair', actions } = props;
  const styles = useThemedStyleSheet(generateStyles, { category });
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  return (
    <View style={styles.card}>
      <OptimizedImage source={{ uri: image }} viewWidth="HALF" style={styles.watermark} />
      <OptimizedImage source={{ uri: image }} viewWidth="SMALL" style={styles.icon} />
      <View style={styles.foot}>
        <View style={styles.texts}>
          <Typography variant="subheading-light" style={styles.text}>
            {subtitle}
          </Typography>
          <Typography variant="heading-md-bold" style={styles.text}>
            {title}
          </Typography>
        </View>
        <CustomPressable
          accessibilityLabel={`Show proof: ${title}`}
          hitSlop={8}
          onPress={() => (targetImage ? setIsSheetOpen(true) : actions?.onClinicalProofClick?.(targetUrl))}
        >
          <NextIcon />
        </CustomPressable>
      </View>
      <ImageBottomSheet image={targetImage} visible={isSheetOpen} onClose={() => setIsSheetOpen(false)} />
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, { category }: { category: string }) =>
  StyleSheet.create({
    card: {
      width: SIZE[25],
      height: SIZE[19],
      marginHorizontal: SIZE[0.5],
      padding: SIZE[1.5],
      borderRadius: BORDER_RADIUS[2],
      overflow: 'hidden',
      backgroundColor: COLOR.CATEGORY(category)[400],
    },
    watermark: { position: 'absolute', top: -SIZE[5], left: SIZE[14], width: SIZE[15], height: SIZE[15], opacity: 0.2 },
    icon: { width: SIZE[4], height: SIZE[4] },
    foot: { flexDirection: 'row', alignItems: 'flex-end', marginTop: 'auto' },
    texts: { flex: 1 },
    text: { color: COLOR.NEUTRALS.WHITE },
  });
