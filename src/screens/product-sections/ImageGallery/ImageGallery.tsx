/*
 * Shows a product's media in a carousel, with a share button and a dimmed notice laid over it when
 * they apply. The slides come from firstFoldContent through toSlides, and a press on a picture
 * calls back with its index. A change of slide goes two ways: to the caller, if the screen wants
 * it reported, and to useCarousel, whose active slide decides where the share button sits.
 */
import { noop } from 'es-toolkit';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import Carousel, {
  CarouselItem,
  type ICarouselPageProps,
  MEDIA_ASPECT_RATIO,
  useCarousel,
} from '@/lumo/src/components/common/Carousel';
import { ShareIcon } from '@/lumo/src/components/common/Carousel/ShareIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { useTheme } from '@/lumo/src/theme';
import { type Slide, toSlides } from '@/shared/product/mediaSlides';
import type { IMediaSlide } from '@/utils/product';

import { DiscontinuedOverlay } from './DiscontinuedOverlay';

export interface IImageGalleryProps {
  dynamicState?: {
    firstFoldContent?: readonly IMediaSlide[];
    category?: string;
    /** "PDP" has the slides reported as they come into view. */
    fromScreen?: string;
    autoPlay?: boolean;
    autoPlayDuration?: number;
    /**
     * Shown just for a discontinued product, where it also hides the carousel's bullets.
     */
    imageOverlayText?: string;
    isDiscontinuedProduct?: boolean;
  };
  actions?: {
    /**
     * Without it there is no share button.
     */
    onShare?: () => void;
    onSlideChange?: (index: number) => void;
    onNavigateToImageSlideShow?: (index: number) => void;
  };
}

/**
 * The slide's own fields and the carousel's page fields arrive together as props, which is why
 * onOpen is added to each slide's data.
 */
type PictureProps = Slide & ICarouselPageProps & { onOpen: (index: number) => void };

/**
 * The index starts at 0 and the spoken label at 1: index 0 of 5 slides reads "Picture 1 of 5",
 * while onOpen still gets 0.
 */
const Picture = ({ image, index, totalNumberOfSlides, onOpen }: PictureProps) => (
  <CustomPressable
    accessibilityLabel={`Picture ${index + 1} of ${totalNumberOfSlides}`}
    activeOpacity={1}
    style={{ width: '100%', aspectRatio: MEDIA_ASPECT_RATIO }}
    onPress={() => onOpen(index)}
  >
    <CarouselItem image={image} />
  </CustomPressable>
);

/** The pictures and videos at the top of a product's page. */
export function ImageGallery({ dynamicState = {}, actions = {} }: IImageGalleryProps) {
  const { firstFoldContent = [], category = 'hair', fromScreen, autoPlay, autoPlayDuration = 4000 } = dynamicState;
  // noop also marks a missing onShare: the share button is left out when the value is noop itself,
  // so the default and the comparison below must use the same function.
  const { onShare = noop, onSlideChange = noop, onNavigateToImageSlideShow: onOpen = noop } = actions;
  const { COLOR, SIZE } = useTheme().DLS;
  const { activeSlide, handleSlideChange } = useCarousel();

  const report = (index: number) => fromScreen === 'PDP' && onSlideChange(index);
  // Reports slide 0 on mount, without waiting for a change of slide. An effect event reads the
  // latest props without being a dependency, so the effect can keep its empty list.
  const reportFirst = useEffectEvent(() => report(0));
  useEffect(() => {
    reportFirst();
  }, []);

  if (firstFoldContent.length === 0) return null;
  // For a product still on sale the text is dropped even if one was sent.
  const overlayText = dynamicState.isDiscontinuedProduct ? dynamicState.imageOverlayText : undefined;
  // A video has its sound button in that corner.
  const shareInset = firstFoldContent[activeSlide]?.type === 'video' ? SIZE[5] : SIZE[2];
  return (
    <View testID="productImages">
      <Carousel
        data={toSlides(firstFoldContent).map((slide) => ({ ...slide, onOpen }))}
        RenderItem={Picture}
        autoPlay={autoPlay}
        playsAfterTouch
        autoPlayDuration={autoPlayDuration}
        videoAspectRatio={MEDIA_ASPECT_RATIO}
        renderBullets={!overlayText}
        actions={{
          // Reporting depends on the screen, but handleSlideChange must run for each change:
          // without it activeSlide, and with it the share button's inset, wouldn't follow the
          // slide in view.
          onSlideChange(change) {
            report(change.currentIndex);
            handleSlideChange(change);
          },
          onExpand: onOpen,
        }}
      />
      {!!overlayText && <DiscontinuedOverlay text={overlayText} />}
      {onShare !== noop && (
        <CustomPressable
          accessible={false}
          activeOpacity={0.8}
          style={{ position: 'absolute', top: SIZE[1], right: shareInset }}
          onPress={() => onShare()}
        >
          <ShareIcon foregroundColor={COLOR.CATEGORY(category)[400]} />
        </CustomPressable>
      )}
    </View>
  );
}

ImageGallery.actions = [
  'onShare',
  'onSlideChange',
  'onNavigateToImageSlideShow',
  'onImageCarouselSlide',
  'scrollHandler',
  'setDataSourceCords',
  'setScrollToIndex',
  'onRatingClick',
  'onComponentInView',
];
ImageGallery.context = [
  'category',
  'firstFoldImages',
  'firstFoldContent',
  'product',
  'dataSourceCords',
  'scrollToIndex',
  'autoPlayDuration',
  'imageOverlayText',
  'isDiscontinuedProduct',
];
