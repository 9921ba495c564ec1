import { Image, type ImageContentFit, type ImageProps, type ImageSource } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useUntilNextAnswer } from '@/core/answers';

import { useModifiedUrl, type ViewWidth } from './useModifiedUrl';

export interface IOptimizedImageProps extends Omit<ImageProps, 'source' | 'resizeMode'> {
  source?: ImageSource | null;
  viewWidth?: ViewWidth;
  /** As the platform's own image takes it. A mode that came with server data and doesn't exist counts as "cover". */
  resizeMode?: string;
  width?: number;
  height?: number;
  /** In the place of a picture that can't be had. Without it the default picture stands there. */
  fallback?: ReactNode;
}

const DEFAULT_IMAGE: number = require('./default-image.png');
const MAX_ERRORS = 3;

function contentFitOf(resizeMode?: string): ImageContentFit {
  switch (resizeMode) {
    case 'contain':
    case 'none':
      return resizeMode;
    case 'stretch':
      return 'fill';
    case 'center':
      return 'scale-down';
    default:
      return 'cover';
  }
}

/** A remote picture in the width it is shown at. After three failed loads another one stands in until the next answer. */
export function OptimizedImage({
  source,
  viewWidth,
  resizeMode,
  width,
  height,
  fallback,
  style,
  onError,
  alt = '',
  accessibilityLabel = alt,
  ...rest
}: IOptimizedImageProps) {
  const [errorCount, setErrorCount] = useUntilNextAnswer(0);
  const uri = useModifiedUrl(source?.uri, viewWidth);
  if (!uri || (errorCount === MAX_ERRORS && fallback !== undefined)) return fallback;
  const { resizeMode: styledMode, tintColor } = StyleSheet.flatten(style) ?? {};
  return (
    <Image
      contentFit={contentFitOf(resizeMode ?? styledMode)}
      tintColor={typeof tintColor === 'string' ? tintColor : undefined}
      {...rest}
      // A new key makes a new view, which loads the picture again.
      key={`optimizedImage-${errorCount}`}
      source={errorCount < MAX_ERRORS ? { ...source, uri } : DEFAULT_IMAGE}
      style={[{ width: source?.width ?? width, height: source?.height ?? height }, style]}
      accessibilityLabel={accessibilityLabel}
      onError={(event) => {
        onError?.(event);
        setErrorCount((count) => Math.min(count + 1, MAX_ERRORS));
      }}
    />
  );
}
