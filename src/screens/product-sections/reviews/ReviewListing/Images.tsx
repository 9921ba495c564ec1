/*
 * Draws the photos of a review as a row of thumbnails that scrolls sideways, and opens a larger
 * preview when one is pressed. The index of the pressed photo is the sole state: it mounts the
 * preview and tells it where to start, and closing clears it again. Row and preview get the same
 * list, so an index means the same photo in both.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { ImageThumbnail, type IPreviewIcons, PhotoPreview } from '@/shared/product/PhotoPreview';
import type { ReviewPhoto, ReviewsMap } from '@/stores/reviews';

interface IImagesProps {
  images?: readonly ReviewPhoto[];
  loadedReviewsMap?: ReviewsMap;
  iconConfig?: IPreviewIcons;
  photoIndexFromEnd?: number;
}

/** The photos of one review. */
export function Images({ images = [], loadedReviewsMap, iconConfig, photoIndexFromEnd }: IImagesProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // Undefined means that nothing is open. The check below compares with undefined because 0 is a
  // valid index, that of the first photo.
  const [openIndex, setOpenIndex] = useState<number>();
  return (
    <>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.row}>
        {images.map(({ id, image, altText }, index) => (
          <ImageThumbnail
            key={id || index}
            image={image}
            altText={altText}
            index={index}
            styles={{ imageContainerStyles: styles.tile, imageStyles: styles.image }}
            actions={{ onToggle: () => setOpenIndex(index) }}
          />
        ))}
      </ScrollView>
      {openIndex !== undefined && (
        <PhotoPreview
          isVisible
          data={{ loadedPhotosPreview: images, loadedReviewsMap }}
          startIndex={openIndex}
          iconConfig={iconConfig}
          photoIndexFromEnd={photoIndexFromEnd}
          actions={{ onClose: () => setOpenIndex(undefined) }}
        />
      )}
    </>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { flexGrow: 0 },
    tile: { marginRight: SIZE[1] },
    image: { width: SIZE[8], height: SIZE[8], borderRadius: SIZE[1] },
  });
