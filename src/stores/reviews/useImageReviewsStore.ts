import { create } from 'zustand';

import type { ReviewPhoto, ReviewsMap } from './reviewRecord';

export interface IImageReviews {
  /** Whose photos these are. A new record for each start at page 1, by which a late answer is known. */
  owner?: { productKey: string };
  /** A further page is on its way. */
  isImagesLoading: boolean;
  /** The first page is on its way. */
  isTopImagesLoading: boolean;
  /** There may be further pages. */
  makeNextApiCall: boolean;
  /** The last page in the list. */
  pageNumber: number;
  loadedPhotos: readonly ReviewPhoto[];
  loadedReviewsMap: ReviewsMap;
  error?: unknown;
}

interface IImageReviewsOperations {
  setIsImagesLoading: (isLoading: boolean) => void;
  setIsTopImagesLoading: (isLoading: boolean) => void;
  setInitialPhotos: (photos: Pick<IImageReviews, 'loadedPhotos' | 'loadedReviewsMap'>) => void;
  setPhotoData: (
    photos: { page: number } & Pick<IImageReviews, 'loadedPhotos' | 'loadedReviewsMap' | 'makeNextApiCall'>,
  ) => void;
  setError: (error: unknown) => void;
  /** Empties the store, for this product or for none. */
  startAnew: (productKey?: string) => void;
}

export const NO_PHOTOS: IImageReviews = {
  owner: undefined,
  isImagesLoading: false,
  isTopImagesLoading: false,
  makeNextApiCall: true,
  pageNumber: 1,
  loadedPhotos: [],
  loadedReviewsMap: {},
  error: undefined,
};

/** The photos of one product's reviews, which its page and the grid above it share. */
export const useImageReviewsStore = create<IImageReviews & IImageReviewsOperations>()((set) => ({
  ...NO_PHOTOS,
  setIsImagesLoading: (isImagesLoading) => set({ isImagesLoading, error: undefined }),
  setIsTopImagesLoading: (isTopImagesLoading) => set({ isTopImagesLoading, error: undefined }),
  setInitialPhotos: (photos) => set(photos),
  setPhotoData: ({ page, ...photos }) => set({ ...photos, pageNumber: page }),
  setError: (error) => set({ error, isImagesLoading: false }),
  startAnew: (productKey) => set({ ...NO_PHOTOS, owner: productKey ? { productKey } : undefined }),
}));
