import { StyleSheet, useWindowDimensions } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { AnimationPlayer } from '@/platform/animation';

import type { IMediaItem } from '../shell/soCta';

const HEIGHT_PER_WIDTH = 0.48;

export function ExpertsBanner({ banner, onBannerPress }: { banner: IMediaItem; onBannerPress: () => void }) {
  const { width } = useWindowDimensions();
  const { animationLink, imageLink, label } = banner;
  return (
    <CustomPressable
      accessibilityLabel={label || 'Banner'}
      style={[styles.box, { height: width * HEIGHT_PER_WIDTH }]}
      onPress={() => onBannerPress()}
    >
      {animationLink ? (
        <AnimationPlayer source={{ uri: animationLink }} autoPlay loop resizeMode="contain" style={styles.media} />
      ) : (
        !!imageLink && (
          <OptimizedImage source={{ uri: imageLink }} viewWidth="FULL" resizeMode="contain" style={styles.media} />
        )
      )}
    </CustomPressable>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', overflow: 'hidden' },
  media: { width: '100%', height: '100%' },
});
