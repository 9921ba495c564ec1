import { type ImageStyle, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

export interface IImageThumbnailProps {
  image?: string;
  altText?: string;
  /** Its place in the row or grid. */
  index: number;
  styles?: {
    imageContainerStyles?: ViewStyle;
    imageStyles?: ImageStyle;
    overlayStyles?: ViewStyle;
    textContainerStyles?: ViewStyle;
    textStyles?: TextStyle;
  };
  /** The number on the tile that leads to all photos. */
  showPlus?: number;
  /** Makes the third tile that one. */
  enableOverlay?: boolean;
  actions?: { onToggle?: () => void; showMoreImages?: () => void };
}

const MORE_TILE = 2;

/** A customer's photo as a tile. */
export function ImageThumbnail({
  image = '',
  altText = '',
  index,
  styles: given,
  showPlus,
  enableOverlay = false,
  actions,
}: IImageThumbnailProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const leadsToAll = enableOverlay && index === MORE_TILE;
  const label = `${altText}-${index}`;
  return (
    <CustomPressable
      accessibilityLabel={leadsToAll ? 'Show all photos' : label}
      style={given?.imageContainerStyles}
      onPress={() => (leadsToAll ? actions?.showMoreImages?.() : actions?.onToggle?.())}
    >
      <OptimizedImage source={{ uri: image }} viewWidth="FULL" accessibilityLabel={label} style={given?.imageStyles} />
      {leadsToAll && (
        <View style={[StyleSheet.absoluteFill, styles.overlay, given?.overlayStyles]}>
          <View style={[styles.textContainer, given?.textContainerStyles]}>
            <Typography variant="heading-md-bold" style={[styles.text, given?.textStyles]}>
              {`${showPlus ?? ''}+`}
            </Typography>
          </View>
        </View>
      )}
    </CustomPressable>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    overlay: { backgroundColor: convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.5) },
    textContainer: { position: 'absolute', left: SIZE[1.5], bottom: SIZE[1] },
    text: { color: COLOR.NEUTRALS.WHITE },
  });
