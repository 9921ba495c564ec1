import { useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import OptimizedImage, { type IOptimizedImageProps, useModifiedUrl } from '@/lumo/src/components/common/OptimizedImage';

interface ILazyLoadingImageProps extends Omit<IOptimizedImageProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  skeletonColor?: string;
}

const FADE_IN = 300;

/** A picture that fades in over a placeholder once it has loaded. */
export function LazyLoadingImage({ style, skeletonColor = '#e0e0e0', ...image }: ILazyLoadingImageProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  if (!useModifiedUrl(image.source?.uri, image.viewWidth)) return null;
  return (
    <View style={style}>
      {!isLoaded && (
        <View style={[styles.placeholder, { backgroundColor: skeletonColor }]}>
          <ActivityIndicator accessibilityLabel="Loading" size="small" color="#999" />
        </View>
      )}
      <OptimizedImage
        {...image}
        transition={FADE_IN}
        style={StyleSheet.absoluteFill}
        onLoad={(event) => {
          image.onLoad?.(event);
          setIsLoaded(true);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  placeholder: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
