import { useEffect, useMemo, useRef } from 'react';

import { logError } from '@/core/errors/logError';
import { useIsScreenInFront } from '@/lumo/src/components/common/AppModal';
import { productKeyOf } from '@/utils/product';

import { fetchReviewPhotos, type IReviewPhotosPage } from './reviewPhotosRequest';
import { NO_PHOTOS, useImageReviewsStore } from './useImageReviewsStore';

const store = () => useImageReviewsStore.getState();
const holds = (productKey: string) => store().owner?.productKey === productKey;

interface ILoad {
  productKey: string;
  page: number;
  setIsLoading: (isLoading: boolean) => void;
  keep: (answer: IReviewPhotosPage) => void;
}

/** What arrives after the store has started anew is dropped. */
async function load({ productKey, page, setIsLoading, keep }: ILoad): Promise<void> {
  const { owner } = store();
  setIsLoading(true);
  try {
    const answer = await fetchReviewPhotos(productKey, page);
    if (store().owner !== owner) return;
    if (answer) keep(answer);
    setIsLoading(false);
  } catch (error) {
    logError(error);
    if (store().owner !== owner) return;
    setIsLoading(false);
    store().setError(error);
  }
}

async function loadFirstPage(productKey: string): Promise<void> {
  if (!productKey) return;
  const { startAnew, setIsTopImagesLoading, setInitialPhotos } = store();
  startAnew(productKey);
  await load({
    productKey,
    page: 1,
    setIsLoading: setIsTopImagesLoading,
    keep: ({ loadedPhotosPreview, loadedReviewsMap }) =>
      setInitialPhotos({ loadedPhotos: loadedPhotosPreview, loadedReviewsMap }),
  });
}

function append(page: number, answer: IReviewPhotosPage): void {
  const { pageNumber, loadedPhotos, loadedReviewsMap, setPhotoData } = store();
  // It was asked for twice.
  if (page !== pageNumber + 1) return;
  setPhotoData({
    page,
    loadedPhotos: [...loadedPhotos, ...answer.loadedPhotosPreview],
    loadedReviewsMap: { ...loadedReviewsMap, ...answer.loadedReviewsMap },
    makeNextApiCall: answer.loadedPhotosPreview.length > 0,
  });
}

async function loadNextPage(productKey: string): Promise<void> {
  if (!holds(productKey)) return loadFirstPage(productKey);
  const { makeNextApiCall, isTopImagesLoading, pageNumber, setIsImagesLoading } = store();
  if (!makeNextApiCall || isTopImagesLoading) return;
  const page = pageNumber + 1;
  await load({ productKey, page, setIsLoading: setIsImagesLoading, keep: (answer) => append(page, answer) });
}

/** The photos of a product's reviews, page by page. No operation rejects. */
export function useImageReviews({ id = '' }: { id?: string }) {
  const productKey = productKeyOf(id);
  const held = useImageReviewsStore((state) => (state.owner?.productKey === productKey ? state : NO_PHOTOS));
  const { isImagesLoading, isTopImagesLoading, makeNextApiCall, loadedPhotos, loadedReviewsMap } = held;

  // The page of a second product takes the store over, and empties it as it goes.
  const isWanted = useRef(false);
  const isInFront = useIsScreenInFront();
  const isLost = held === NO_PHOTOS;
  useEffect(() => {
    if (isInFront && isLost && isWanted.current && !holds(productKey)) void loadFirstPage(productKey);
  }, [isInFront, isLost, productKey]);

  // The strip starts anew when it is handed other operations.
  const operations = useMemo(
    () => ({
      initializeReviewsWithImages: () => {
        isWanted.current = true;
        return loadFirstPage(productKey);
      },
      getNextReviewsWithImages: () => loadNextPage(productKey),
      resetReviewsWithImages: () => {
        isWanted.current = false;
        if (holds(productKey)) store().startAnew();
      },
    }),
    [productKey],
  );

  return [
    {
      isImagesLoading,
      isTopImagesLoading,
      makeNextApiCall,
      loadedPhotosPreview: loadedPhotos,
      loadedReviewsMap,
      haveReviewPhotosFailed: held.error !== undefined,
    },
    operations,
  ] as const;
}
