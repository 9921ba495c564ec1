/*
 * Binds the gallery to the identifier IMAGE_GALLERY and lists the context fields and actions it is
 * to get.
 */
import { createContainer } from '@/shared/product/createContainer';

import { ImageGallery } from './ImageGallery';

export const ImageGalleryContainer = createContainer(
  {
    identifier: 'IMAGE_GALLERY',
    context: ['category', 'firstFoldContent', 'autoPlayDuration', 'imageOverlayText', 'isDiscontinuedProduct'],
    actions: ['onNavigateToImageSlideShow', 'onShare', 'onSlideChange'],
  },
  ImageGallery,
);
