/*
 * Draws a label, after an optional picture, in a dashed box whose size, colours and spacing a
 * config may set. The styles depend on that config, so it goes through `useThemedStyleSheet` into
 * `generateStyles`, where `chipSize` turns width and height into layout values. Without a text
 * there is no chip, even if there is a picture.
 */
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import { textOf } from '../../../utils/serverData';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';
import { chipSize } from './chipSize';

interface IChipConfig {
  textColor?: string;
  /** From 0 to 1. */
  textColorOpacity?: number;
  backgroundColor?: string;
  /** 46, "46px", "55%" or "auto". */
  width?: number | string;
  height?: number | string;
  letterSpacing?: number;
  /**
   * Null asks for the theme's margin; left out, no margin is set.
   */
  marginBottom?: number | null;
}

export interface IDashedChipProps {
  label?: string;
  /** Address of a small picture before the label. */
  leadingImage?: string;
  config?: IChipConfig;
}

export function DashedChip({ label, leadingImage, config }: IDashedChipProps) {
  const styles = useThemedStyleSheet(generateStyles, config);
  const text = textOf(label);
  // This return has to stay below the hook, which must run on every render.
  if (!text) return null;
  return (
    <View style={styles.container}>
      <OptimizedImage source={{ uri: leadingImage }} viewWidth="SMALL" style={styles.image} />
      <Typography variant="body-base-regular" color={config?.textColor} style={styles.label}>
        {text}
      </Typography>
    </View>
  );
}

function generateStyles({ DLS }: ITheme, config?: IChipConfig | null) {
  const { BORDER_RADIUS, COLOR, SIZE, STROKE } = DLS;
  // The alignment below depends on the result. At "auto" the chip aligns itself to the start, as a
  // column that stretches its children would otherwise make it as wide as itself; with a width of
  // its own, the parent aligns it.
  const width = chipSize(config?.width);
  return StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[1],
      width,
      alignSelf: width === 'auto' ? 'flex-start' : undefined,
      height: chipSize(config?.height),
      padding: SIZE[1],
      paddingStart: SIZE[2],
      marginBottom: config?.marginBottom === null ? SIZE[1] : config?.marginBottom,
      borderStyle: 'dashed',
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: config?.backgroundColor || 'transparent',
    },
    image: { width: SIZE[2], height: SIZE[2] },
    label: { flexShrink: 1, letterSpacing: config?.letterSpacing, opacity: config?.textColorOpacity },
  });
}
