import { useTheme } from '../../../theme';
import { type ICardAction, type ICardClickActions, reportCardClick } from '../../../utils/cardClick';
import { amountOf, textOf } from '../../../utils/serverData';
import CustomPressable from '../CustomPressable';
import OptimizedImage from '../OptimizedImage';

export interface IGalleryImage extends ICardAction {
  id?: string;
  image?: string;
  altText?: string;
  height?: number;
  isDisabled?: boolean;
  /** What a press has started is under way. */
  isBusy?: boolean;
}

/** A picture that leads somewhere. */
export function GalleryImage({ imageData, actions }: { imageData: IGalleryImage; actions?: ICardClickActions }) {
  const { SIZE } = useTheme().DLS;
  const { image, altText, height, isDisabled, isBusy } = imageData;
  return (
    <CustomPressable
      activeOpacity={isBusy ? 0.7 : 1}
      aria-busy={isBusy}
      disabled={isDisabled === true}
      accessibilityLabel={textOf(altText) || 'Open picture'}
      onPress={() => reportCardClick(imageData, actions)}
    >
      <OptimizedImage
        source={{ uri: image }}
        viewWidth="FULL"
        resizeMode="contain"
        alt={textOf(altText)}
        style={{ width: '100%', height: amountOf(height, SIZE[45]) }}
      />
    </CustomPressable>
  );
}

/** Page actions that a server-described gallery wants. */
GalleryImage.actions = ['onCarouselCardClick'];
