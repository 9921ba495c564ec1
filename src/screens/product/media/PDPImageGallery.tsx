/*
 * Shows the photos from a product's reviews as a three-column grid and opens the tapped one in a
 * preview. Grid and preview draw on one growing list from the review store, looked up by the
 * product's urlKey. Reaching the grid's end asks for the next page once per list length, while a
 * new drag, the retry button or the preview may ask again.
 */
import { range } from 'es-toolkit';
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { count, record, text } from '@/core/shape';
import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';
import { ImageThumbnail, PhotoPreview } from '@/shared/product/PhotoPreview';
import { commonIconConfig } from '@/shared/product/productPage';
import { useImageReviews } from '@/stores/reviews';

export const galleryParams = record({ urlKey: text, photoIndexFromEnd: count, iconConfig: commonIconConfig });

const COLUMNS = 3;
/**
 * Six bones fill two rows of three.
 */
const BONES = range(6);

/** All photos of a product's reviews. It goes on with those that the product's page has loaded. */
export function PDPImageGallery({ route }: IScreenProps) {
  const { urlKey, photoIndexFromEnd, iconConfig } = galleryParams(route.params) ?? {};
  const styles = useThemedStyleSheet(generateStyles);
  // Undefined means that no preview is open. Index 0 is a real photo, so the check below compares
  // with undefined instead of testing for truth.
  const [openIndex, setOpenIndex] = useState<number>();
  const [state, { getNextReviewsWithImages, initializeReviewsWithImages }] = useImageReviews({ id: urlKey });
  const { loadedPhotosPreview: photos, loadedReviewsMap, makeNextApiCall, isImagesLoading } = state;

  // The list reaches its end anew whenever the skeleton comes or goes, and would ask for a failing page without end.
  const askedAfter = useRef<number>(undefined);
  // Remembers the photo count at the last request. With 20 photos the first call stores 20 and
  // asks; later calls do nothing until the list has grown. A failed page leaves the count at 20,
  // so it isn't asked for again from here.
  function loadMoreOnce(): void {
    if (askedAfter.current === photos.length) return;
    askedAfter.current = photos.length;
    void getNextReviewsWithImages();
  }
  // A drag asks again for the page already asked for at this count, once loading is over. An empty
  // list is left to the button in LoadFailure, which starts from the beginning.
  function retryFailedPage(): void {
    if (askedAfter.current === photos.length && photos.length > 0 && !isImagesLoading) void getNextReviewsWithImages();
  }

  const skeleton = (
    <View style={styles.skeleton}>
      {BONES.map((bone) => (
        <SkeletonBone key={bone} style={[styles.tile, styles.bone]} />
      ))}
    </View>
  );

  // One review can bring several photos, so the key joins its id with the index.
  return (
    <View style={styles.screen}>
      <FlatList
        data={photos}
        numColumns={COLUMNS}
        keyExtractor={({ reviewId }, index) => `${reviewId}-${index}`}
        renderItem={({ item: { image, altText }, index }) => (
          <ImageThumbnail
            image={image}
            altText={altText}
            index={index}
            styles={{ imageContainerStyles: styles.tile, imageStyles: styles.image }}
            actions={{ onToggle: () => setOpenIndex(index) }}
          />
        )}
        ListFooterComponent={isImagesLoading ? skeleton : undefined}
        ListEmptyComponent={
          state.haveReviewPhotosFailed ? <LoadFailure onRetry={() => void initializeReviewsWithImages()} /> : undefined
        }
        onEndReached={loadMoreOnce}
        onEndReachedThreshold={0.7}
        onScrollBeginDrag={retryFailedPage}
        contentContainerStyle={styles.grid}
      />
      {openIndex !== undefined && (
        <PhotoPreview
          isVisible
          data={{ loadedPhotosPreview: photos, loadedReviewsMap, moreImagesToLoad: makeNextApiCall }}
          startIndex={openIndex}
          iconConfig={iconConfig}
          photoIndexFromEnd={photoIndexFromEnd}
          actions={{ handleLoadMore: () => void getNextReviewsWithImages(), onClose: () => setOpenIndex(undefined) }}
        />
      )}
    </View>
  );
}

function generateStyles({ DLS: { COLOR, SIZE }, DIMENSION: { window } }: ITheme) {
  const gap = SIZE[1];
  // Were the gap 8, SIZE[2] 16 and the window 360 wide, a column would get (360 - 32 + 8) / 3 =
  // 112 and a tile 104. The grid is then 3 * 112 + 8 = 344 wide and centred, which puts the tiles
  // 16 from either edge. Rounding down keeps three tiles within a row, and SIZE[13] caps them on
  // wide windows.
  const side = Math.min(SIZE[13], Math.floor((window.width - 2 * SIZE[2] + gap) / COLUMNS) - gap);
  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: COLOR.BACKGROUND[500] },
    // The padding matches the gap after the last column.
    grid: { alignSelf: 'center', width: COLUMNS * (side + gap) + gap, paddingLeft: gap, paddingVertical: SIZE[2] },
    tile: { width: side, height: side, marginRight: gap, marginBottom: gap },
    image: { width: side, height: side, borderRadius: SIZE[1] },
    skeleton: { flexDirection: 'row', flexWrap: 'wrap' },
    bone: { borderRadius: SIZE[2] },
  });
}
