import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import type { ICardAction, ICardClickActions } from '../../../utils/cardClick';
import { addressOf, amountOf, recordsOf, textOf } from '../../../utils/serverData';
import Carousel, { useCarousel } from '../Carousel';
import CarouselBullets from '../CarouselBullets';
import { GalleryImage, type IGalleryImage } from './GalleryImage';
import { generateStyles } from './ImageCarousel.styles';

interface IImageItem extends IGalleryImage {
  /** Address of the picture, if it has no `image`, or of a video. */
  url?: string;
  /** "video" for a video. */
  type?: string;
}

export interface IImageCarouselProps {
  data?: {
    images?: readonly (IImageItem | null)[] | null;
    autoPlay?: boolean;
    /** Milliseconds for each picture. */
    autoPlayDuration?: number;
    bgColor?: string;
  } | null;
  actions?: ICardClickActions;
  /** Tells whether what a press on the picture has started is under way. */
  isPictureBusy?: (picture: ICardAction) => boolean;
}

const Page = ({ actions, ...item }: IImageItem & { actions?: ICardClickActions }) => (
  <GalleryImage imageData={{ ...item, image: item.image || item.url }} actions={actions} />
);

/** Pictures page by page, with dots over their lower edge. */
export function ImageCarousel({ data, actions, isPictureBusy }: IImageCarouselProps) {
  const styles = useThemedStyleSheet(generateStyles, { bgColor: textOf(data?.bgColor) });
  const { CATEGORY } = useTheme().DLS.COLOR;
  const { activeSlide, handleSlideChange } = useCarousel();
  const images = recordsOf(data?.images).filter(({ image, url }) => addressOf(image || url));
  if (images.length === 0) return null;
  return (
    <View style={styles.band}>
      <View style={styles.pages}>
        <Carousel
          data={images.map((item) => ({ ...item, actions, isBusy: isPictureBusy?.(item) }))}
          RenderItem={Page}
          autoPlay={data?.autoPlay === true}
          playsAfterTouch
          autoPlayDuration={amountOf(data?.autoPlayDuration, 3000)}
          renderBullets={false}
          actions={{ onSlideChange: handleSlideChange }}
        />
      </View>
      <View style={styles.bullets}>
        <CarouselBullets
          activeSlide={activeSlide}
          length={images.length}
          config={{ activeColor: CATEGORY('category')[400], inactiveColor: 'rgba(255, 255, 255, 0.15)' }}
        />
      </View>
    </View>
  );
}

/** Page actions that a server-described carousel wants. */
ImageCarousel.actions = GalleryImage.actions;
