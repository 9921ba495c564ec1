import { useTheme } from '../../../theme';
import { amountOf, recordOf, textOf } from '../../../utils/serverData';
import CustomPressable from '../CustomPressable';
import OptimizedImage from '../OptimizedImage';

type Fields = Readonly<Record<string, unknown>>;

export interface IGalleryImage {
  id?: string;
  image?: string;
  altText?: string;
  height?: number;
  isDisabled?: boolean;
  /** The app action that a tap asks for, with its data. */
  action?: string;
  actionData?: Fields;
  analyticsData?: { eventName?: string; eventData?: Fields };
}

export interface IGalleryActions {
  onCarouselCardClick?: (
    action: string,
    actionData: Fields,
    analyticsData: NonNullable<IGalleryImage['analyticsData']>,
  ) => void;
}

/** A picture that leads somewhere. */
export function GalleryImage({ imageData, actions }: { imageData: IGalleryImage; actions?: IGalleryActions }) {
  const { SIZE } = useTheme().DLS;
  const { image, altText, height, isDisabled, action, actionData, analyticsData } = imageData;
  return (
    <CustomPressable
      activeOpacity={1}
      disabled={isDisabled === true}
      accessibilityLabel={textOf(altText) || undefined}
      onPress={() =>
        actions?.onCarouselCardClick?.(
          textOf(action),
          recordOf(actionData) ?? {},
          recordOf(analyticsData) ?? { eventName: '', eventData: {} },
        )
      }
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
