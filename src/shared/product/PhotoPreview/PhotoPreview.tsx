import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import type { Shaped } from '@/core/shape';
import AppModal from '@/lumo/src/components/common/AppModal';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { CloseIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import type { commonIconConfig } from '@/shared/product/productPage';
import type { ReviewPhoto, ReviewsMap } from '@/stores/reviews';

import { PhotoReview } from './PhotoReview';

export type IPreviewIcons = Shaped<typeof commonIconConfig>;

export interface IPhotoPreviewProps {
  data?: { loadedPhotosPreview?: readonly ReviewPhoto[]; loadedReviewsMap?: ReviewsMap; moreImagesToLoad?: boolean };
  actions?: { handleLoadMore?: () => void; onClose?: () => void };
  /** Read once: draw the preview only while it is open. */
  startIndex?: number;
  isVisible?: boolean;
  iconConfig?: IPreviewIcons;
  /** So many photos before the end of the list, more are asked for. */
  photoIndexFromEnd?: number;
}

const NO_PHOTOS: readonly ReviewPhoto[] = [];

/** One of the customers' photos at a time, above the review that it came with. */
export function PhotoPreview({
  data: { loadedPhotosPreview: photos = NO_PHOTOS, loadedReviewsMap, moreImagesToLoad = false } = {},
  actions,
  startIndex = 0,
  isVisible = false,
  iconConfig = {},
  photoIndexFromEnd,
}: IPhotoPreviewProps) {
  const { COLOR } = useTheme().DLS;
  const styles = useThemedStyleSheet(generateStyles);
  const [position, setPosition] = useState(startIndex);
  const fromEnd = photos.length - position;

  const loadMore = useEffectEvent(() => actions?.handleLoadMore?.());
  useEffect(() => {
    if (moreImagesToLoad && (fromEnd === 1 || fromEnd === photoIndexFromEnd)) loadMore();
  }, [fromEnd, moreImagesToLoad, photoIndexFromEnd]);

  const photo = photos[position];
  const review = loadedReviewsMap?.[photo?.reviewId ?? ''];
  const leftActive = position > 0;
  const rightActive = fromEnd > 1 || moreImagesToLoad;
  const move = (step: number) => setPosition((current) => (photos[current + step] ? current + step : current));
  const close = () => actions?.onClose?.();

  return (
    <AppModal
      visible={isVisible}
      position="center"
      backdropColor={convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.5)}
      onBackButtonPress={close}
    >
      <View style={styles.panel}>
        <View style={styles.stage}>
          <OptimizedImage
            source={{ uri: photo?.image }}
            viewWidth="FULL"
            resizeMode="contain"
            accessibilityLabel={`${photo?.altText ?? ''}-${photo?.index ?? position}`}
            style={StyleSheet.absoluteFill}
          />
          {photos.length > 1 && (
            <>
              <Control
                label="Previous photo"
                icon={leftActive ? iconConfig.activeLeftArrow : iconConfig.inActiveLeftArrow}
                isDisabled={!leftActive}
                onPress={() => move(-1)}
              />
              <Control
                label="Next photo"
                icon={rightActive ? iconConfig.activeRightArrow : iconConfig.inActiveRightArrow}
                isDisabled={!rightActive}
                onPress={() => move(1)}
              />
            </>
          )}
          <Control label="Close" icon={iconConfig.closeIcon} style={styles.close} onPress={close}>
            {/* Without a cross nobody would leave the preview on an iPhone. */}
            <CloseIcon size={24} />
          </Control>
        </View>
        <ScrollView key={photo?.reviewId} style={styles.reviewFrame} contentContainerStyle={styles.review}>
          {review && <PhotoReview review={review} />}
        </ScrollView>
      </View>
    </AppModal>
  );
}

interface IControlProps {
  label: string;
  icon?: string;
  /** Drawn when the page names no picture. */
  children?: ReactNode;
  isDisabled?: boolean;
  style?: ViewStyle;
  onPress: () => void;
}

function Control({ label, icon, children, isDisabled, style, onPress }: IControlProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <CustomPressable accessibilityLabel={label} disabled={isDisabled} style={[styles.control, style]} onPress={onPress}>
      {icon ? <OptimizedImage source={{ uri: icon }} viewWidth="SMALL" style={styles.icon} /> : children}
    </CustomPressable>
  );
}

const WIDEST_PANEL = 480;

function generateStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE }, DIMENSION: { window } }: ITheme) {
  const width = Math.min(window.width - SIZE[4], WIDEST_PANEL);
  return StyleSheet.create({
    panel: {
      alignSelf: 'center',
      width,
      overflow: 'hidden',
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[500],
    },
    stage: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: Math.min(width, window.height * 0.55),
      backgroundColor: COLOR.BACKGROUND[100],
    },
    control: { alignItems: 'center', justifyContent: 'center', width: SIZE[6], height: SIZE[6] },
    close: { position: 'absolute', top: 0, right: 0 },
    icon: { width: SIZE[4], height: SIZE[4] },
    // As high for every review, so that the arrows stay under the finger.
    reviewFrame: { flexGrow: 0, height: Math.min(SIZE[15] * 2, window.height / 3) },
    review: { padding: SIZE[2] },
  });
}
