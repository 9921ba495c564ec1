/*
 * Shows up to three customer photos in a row and opens a preview over all that are loaded. The
 * photos live with the page, not here: mounting asks the page to load them, unmounting asks it to
 * reset them, and they come back through dynamicState. While the preview is open, its requests for
 * more go to the page by the same route. The index of the opened photo is the one piece of local
 * state.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { ImageThumbnail, PhotoPreview } from '@/shared/product/PhotoPreview';
import type { IProductPageActions, IProductPageContext } from '@/shared/product/productPage';

/**
 * These names serve twice: as the component's static list of context, and through "as const" as
 * the source of the type of dynamicState. A name added here widens both.
 */
const CONTEXT = [
  'isTopImagesLoading',
  'makeNextApiCall',
  'loadedPhotosPreview',
  'loadedReviewsMap',
  'commonIconConfig',
  'reviewGallery',
] as const;
const ACTIONS = [
  'initializeReviewsWithImages',
  'getNextReviewsWithImages',
  'resetReviewsWithImages',
  'showMoreImagesPress',
] as const;

export interface IReviewTopImagesProps {
  dynamicState?: Partial<Pick<IProductPageContext, (typeof CONTEXT)[number]>>;
  actions?: Partial<Pick<IProductPageActions, (typeof ACTIONS)[number]>>;
}

/**
 * The indices of the tiles. They draw the placeholders, and their number also limits how many
 * photos the row takes.
 */
const TILES = [0, 1, 2];
/**
 * Upper limit of the number on the overlay, which is otherwise the photo count less two: 7 photos
 * give 5, while 30 give 10 instead of 28.
 */
const LARGEST_PLUS = 10;

/** The first of the customers' photos; the third leads to all. They are loaded for as long as it is on the page. */
export function ReviewTopImages({ dynamicState = {}, actions = {} }: IReviewTopImagesProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const [openIndex, setOpenIndex] = useState<number>();
  // The preview receives this whole list, not the three in the row, so an index from the row fits
  // it unchanged.
  const { loadedPhotosPreview: photos = [], loadedReviewsMap, commonIconConfig: iconConfig } = dynamicState;
  const photoIndexFromEnd = dynamicState.reviewGallery?.photoIndexFromEnd ?? 2;
  const { initializeReviewsWithImages, getNextReviewsWithImages, resetReviewsWithImages, showMoreImagesPress } =
    actions;

  // A change of either function runs the reset and then the initialization again, so the page has
  // to pass stable functions. A fresh actions object with the same functions in it does no harm,
  // since the effect depends on the functions alone.
  useEffect(() => {
    initializeReviewsWithImages?.();
    return () => resetReviewsWithImages?.();
  }, [initializeReviewsWithImages, resetReviewsWithImages]);

  // Stands after the hooks, which React needs to run in the same order on every render, whether or
  // not there are photos.
  if (photos.length === 0) return null;
  return (
    <>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {dynamicState.isTopImagesLoading
          ? TILES.map((index) => <SkeletonBone key={index} style={styles.tile} />)
          : photos.slice(0, TILES.length).map(({ image, altText }, index) => (
              <ImageThumbnail
                key={index}
                image={image}
                altText={altText}
                index={index}
                enableOverlay
                showPlus={Math.min(photos.length - 2, LARGEST_PLUS)}
                styles={{ imageContainerStyles: styles.tile, imageStyles: styles.image }}
                actions={{
                  onToggle: () => setOpenIndex(index),
                  showMoreImages: () => showMoreImagesPress?.({ iconConfig, photoIndexFromEnd }),
                }}
              />
            ))}
      </ScrollView>
      {openIndex !== undefined && (
        <PhotoPreview
          isVisible
          data={{ loadedPhotosPreview: photos, loadedReviewsMap, moreImagesToLoad: dynamicState.makeNextApiCall }}
          startIndex={openIndex}
          iconConfig={iconConfig}
          photoIndexFromEnd={photoIndexFromEnd}
          actions={{ handleLoadMore: getNextReviewsWithImages, onClose: () => setOpenIndex(undefined) }}
        />
      )}
    </>
  );
}

ReviewTopImages.context = CONTEXT;
ReviewTopImages.actions = ACTIONS;

/**
 * The tile sets the size and clips to its rounded corners; the image just fills it.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { gap: SIZE[1], padding: SIZE[2] },
    tile: { width: SIZE[13], height: SIZE[13], borderRadius: BORDER_RADIUS[1], overflow: 'hidden' },
    image: { width: '100%', height: '100%' },
  });
