import { ZOOM_TYPE, Zoomable } from '@likashefqet/react-native-image-zoom';
import { Platform, StyleSheet } from 'react-native';

import type { ICarouselPageProps } from '@/lumo/src/components/common/Carousel';
import OptimizedImage, { type IOptimizedImageProps, useModifiedUrl } from '@/lumo/src/components/common/OptimizedImage';

type Props = Pick<IOptimizedImageProps, 'source' | 'viewWidth' | 'onError'> &
  Pick<ICarouselPageProps, 'isScrollEnable' | 'handleScroll'>;

// The zoom claims every touch in a browser, by a style of its own, and no finger could turn the page.
const LET_BROWSER_SWIPE = '[data-testid=zoomablePicture] { touch-action: pan-x !important }';

/** While it is zoomed in, a drag moves the picture and not the carousel around it. */
export function OptimizedImageWithPinchZoom({ source, viewWidth, isScrollEnable, handleScroll, onError }: Props) {
  if (!useModifiedUrl(source?.uri, viewWidth)) return null;
  return (
    <Zoomable
      testID="zoomablePicture"
      minScale={0.5}
      maxScale={5}
      doubleTapScale={3}
      isDoubleTapEnabled
      isPanEnabled={!isScrollEnable}
      onInteractionStart={() => handleScroll(false)}
      onDoubleTap={(zoomType) => zoomType === ZOOM_TYPE.ZOOM_IN && handleScroll(false)}
      onResetAnimationEnd={(isFinished) => isFinished && handleScroll(true)}
    >
      <OptimizedImage
        source={source}
        viewWidth={viewWidth}
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
        // A browser would drag the picture out of the page.
        pointerEvents="none"
        onError={onError}
      />
      {Platform.OS === 'web' && isScrollEnable && <style>{LET_BROWSER_SWIPE}</style>}
    </Zoomable>
  );
}
