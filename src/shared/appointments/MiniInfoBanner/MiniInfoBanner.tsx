import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { pixels } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { mappedSizesInNumber, useTheme } from '@/lumo/src/theme';

import { miniInfoBannerItem } from './shape';

interface IMiniInfoBannerBackgroundProps {
  widthInPercent?: number;
  borderRadius?: number;
  backgroundColor?: string;
  /** 10 or "10px". */
  paddingTop?: number | string;
  paddingBottom?: number | string;
  children?: ReactNode;
}

/** The tinted box around a banner's lines. */
export function MiniInfoBannerBackground({ widthInPercent = 95, children, ...look }: IMiniInfoBannerBackgroundProps) {
  const { BORDER_RADIUS, COLOR, SIZE } = useTheme().DLS;
  const space = (given?: number | string) => mappedSizesInNumber(pixels(given) ?? SIZE[2]);
  return (
    <View
      style={{
        alignSelf: 'center',
        width: `${widthInPercent}%`,
        paddingTop: space(look.paddingTop),
        paddingBottom: space(look.paddingBottom),
        borderRadius: look.borderRadius ?? BORDER_RADIUS[2],
        backgroundColor: look.backgroundColor ?? COLOR.PRIMARY[500],
      }}
    >
      {children}
    </View>
  );
}

export interface IMiniInfoBannerItem {
  displayImage?: boolean;
  image?: string;
  label?: string;
  /** A margin is 10, "10px", "5%" or "auto". */
  config?: {
    styleContainer?: { justifyContent?: string; marginTop?: number | string };
    styleImage?: { width?: number; height?: number; imageMarginLeft?: number | string };
    styleLabel?: { labelColor?: string };
  };
}

/** One line of a banner, as the back end describes it. */
export function MiniInfoBannerItem(line: IMiniInfoBannerItem) {
  const { COLOR, SIZE } = useTheme().DLS;
  const { displayImage, image, label, config } = miniInfoBannerItem(line) ?? {};
  const { width = 20, height = 20, imageMarginLeft: marginLeft = SIZE[1] } = config?.styleImage ?? {};
  return (
    <View style={[styles.row, config?.styleContainer]}>
      {displayImage && (
        <OptimizedImage source={{ uri: image }} viewWidth="SMALL" style={{ width, height, marginLeft }} />
      )}
      <Typography
        variant="tag-bold"
        color={config?.styleLabel?.labelColor ?? COLOR.CATEGORY('sleep')[400]}
        style={styles.label}
      >
        {label}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, marginHorizontal: 7 },
});
