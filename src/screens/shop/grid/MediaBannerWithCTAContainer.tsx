/*
 * Fits a banner carousel into the width beside the bar of categories. The widget's data supplies
 * the images and settings, the styles are worked out from the window's width and the aspect ratio,
 * and both go to the shared banner component together with the values for events. Without images
 * nothing is drawn.
 */
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { MediaBannerWithCTA } from '@/shared/home/MediaBannerWithCTA';

import type { IBannerData } from './shape';

interface IMediaBannerWithCTAContainerProps {
  widgetData?: IBannerData;
  /** The page and the shelf, for events. */
  source?: string;
  category?: string;
  subcategory?: string;
}

/** Banners as wide as the bar of categories leaves room for. */
export function MediaBannerWithCTAContainer({
  widgetData = {},
  category = '',
  subcategory = '',
  source = '',
}: IMediaBannerWithCTAContainerProps) {
  // The default ratio serves both the styles and the banner's own prop, so the two agree. Leaving
  // out showDots hides the bullets.
  const { images, showDots, autoScrollTiming, aspectRatio = 2.05, isLazyLoading, isWidgetizedShop } = widgetData;
  const styles = useThemedStyleSheet(generateStyles, aspectRatio);
  if (!images?.length) return null;
  return (
    <MediaBannerWithCTA
      data={images}
      hideBullets={!showDots}
      scrollTimeOut={autoScrollTiming}
      aspectRatio={aspectRatio}
      isLazy={isLazyLoading}
      isWidgetizedShop={isWidgetizedShop}
      optionalParams={{ category, subcategory, source }}
      styles={styles}
    />
  );
}

function generateStyles({ DLS: { SIZE }, DIMENSION }: ITheme, aspectRatio: number) {
  // The height follows from this width: at the default ratio of 2.05, a width of 307.5 gives a
  // height of 150.
  const width = DIMENSION.window.width - SIZE[9] - SIZE[2];
  return {
    outerContainerStyles: { marginTop: SIZE[1], marginBottom: SIZE[1], paddingHorizontal: 0 },
    innerContainerStyle: { width, borderRadius: SIZE[1] },
    imageContainerStyles: { width, height: width / aspectRatio, borderWidth: 0, borderRadius: 0 },
    bulletWrapperStyles: { marginTop: SIZE[1] },
  };
}
