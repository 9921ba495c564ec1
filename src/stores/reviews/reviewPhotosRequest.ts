import { API_URL } from '@/config/apiUrl';
import { fetchResource } from '@/core/http';
import { list, orElse, record, type Shaped } from '@/core/shape';

import { reviewPhoto, reviewsMap } from './reviewRecord';

const PAGE_SIZE = 10;

export const reviewPhotosPage = record({
  loadedPhotosPreview: orElse(list(reviewPhoto), []),
  loadedReviewsMap: orElse(reviewsMap, {}),
});
export type IReviewPhotosPage = Shaped<typeof reviewPhotosPage>;

/** Pages count from 1; one past the last has no photos. Undefined for an answer without data. */
export async function fetchReviewPhotos(id: string, pageNumber: number): Promise<IReviewPhotosPage | undefined> {
  const { data } = await fetchResource(API_URL.LOAD_REVIEWS_WITH_IMAGES({ id, pageNumber, pageSize: PAGE_SIZE }));
  return reviewPhotosPage(data);
}
