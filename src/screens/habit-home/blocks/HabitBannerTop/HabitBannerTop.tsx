import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import BackIcon from '@/lumo/src/components/common/BackIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import type { habitBanner } from './shape';

export interface IHabitBannerTopProps extends Shaped<typeof habitBanner> {
  actions?: { onBackPress?: () => void };
}

/** Stands in place of a habit page's top bar: a picture with the way back and the title on it. */
export function HabitBannerTop({ banner, title, nativeId = '', config = {}, actions }: IHabitBannerTopProps) {
  const styles = useThemedStyleSheet(generateStyles, config);
  return (
    <View nativeID={nativeId} style={styles.banner}>
      <OptimizedImage source={{ uri: banner }} viewWidth="FULL" resizeMode="cover" style={styles.picture} />
      <View style={styles.layer}>
        <CustomPressable
          accessibilityLabel="Back"
          hitSlop={12}
          style={styles.back}
          onPress={() => actions?.onBackPress?.()}
        >
          <BackIcon />
        </CustomPressable>
        <Typography variant="heading-md-bold" role="heading" style={styles.title}>
          {title}
        </Typography>
      </View>
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme, config: NonNullable<IHabitBannerTopProps['config']>) =>
  StyleSheet.create({
    banner: { width: '100%', height: config.bannerHeight ?? SIZE[25] },
    picture: { width: '100%', height: '100%' },
    layer: { position: 'absolute', top: config.buttonPosition ?? 0, width: '100%', height: '100%' },
    back: { position: 'absolute', top: SIZE[2], left: SIZE[2] },
    title: {
      position: 'absolute',
      left: config.textPositionLeft ?? SIZE[3],
      bottom: config.textPositionTop ?? SIZE[4],
      width: '60%',
      color: config.textColor ?? COLOR.TEXT.BRAND_TEXT,
    },
  });
