import { StyleSheet } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useTheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';

import type { IBannerAsset } from './trending';

export function SearchBanner({ asset, onPress }: { asset?: IBannerAsset; onPress: () => void }) {
  const { SIZE } = useTheme().DLS;
  const { animation, image, aspectRatio = 16 / 9, resizeMode = 'contain' } = asset ?? {};
  if (!animation && !image) return null;
  return (
    <CustomPressable
      accessibilityLabel="Featured"
      style={{ width: '100%', aspectRatio, marginTop: SIZE[2] }}
      onPress={onPress}
    >
      {animation ? (
        <AnimationPlayer
          source={{ uri: animation }}
          autoPlay
          resizeMode={resizeMode === 'cover' ? 'cover' : 'contain'}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <OptimizedImage
          source={{ uri: image }}
          viewWidth="FULL"
          resizeMode={resizeMode}
          style={StyleSheet.absoluteFill}
        />
      )}
    </CustomPressable>
  );
}
