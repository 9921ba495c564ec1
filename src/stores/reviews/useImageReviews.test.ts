import { act, renderHook, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { createStandIn, type StandIn } from '@testing/standIn';
import { create } from 'zustand';

import { useImageReviews, useImageReviewsStore } from '.';

jest.mock('@/core/errors/logError');
const mockFront = create(() => ({ isInFront: false }));
jest.mock('@/lumo/src/components/common/AppModal', () => ({
  useIsScreenInFront: () => mockFront(({ isInFront }) => isInFront),
}));

let standIn: StandIn;
beforeEach(() => {
  standIn = createStandIn();
  connectCore({ fetch: standIn.fetch });
  useImageReviewsStore.getState().startAnew();
  mockFront.setState({ isInFront: false });
});

async function photosOf(id: string) {
  const { result } = await renderHook(() => useImageReviews({ id }));
  const numbers = () => result.current[0].loadedPhotosPreview.map(({ index }) => Number(index));
  return { ...result.current[1], numbers, state: () => result.current[0] };
}
const upTo = (last: number) => Array.from({ length: last }, (_, place) => place + 1);

test('the pages come once each, also when asked for twice, until an empty one ends them', async () => {
  const {
    initializeReviewsWithImages,
    getNextReviewsWithImages: next,
    numbers,
    state,
  } = await photosOf('onion-shampoo?x=1');
  await act(initializeReviewsWithImages);
  await act(() => Promise.all([next(), next()]));
  expect(numbers()).toEqual(upTo(20));

  await act(next);
  await act(next);
  expect(numbers()).toEqual(upTo(23));
  expect(state()).toMatchObject({ makeNextApiCall: false, isImagesLoading: false, isTopImagesLoading: false });
  expect(state().loadedPhotosPreview.filter(({ reviewId = '' }) => !state().loadedReviewsMap[reviewId])).toEqual([]);

  standIn.requests.length = 0;
  await act(next);
  expect(standIn.requests).toEqual([]);
});

test('a page that failed changes nothing, and is asked for again', async () => {
  const { initializeReviewsWithImages, getNextReviewsWithImages, numbers, state } = await photosOf('onion-shampoo');
  await act(initializeReviewsWithImages);
  standIn.faults.set({ path: '/portal/product/ruro/*', kind: 'failing', times: 1 });
  await act(getNextReviewsWithImages);
  expect([numbers(), state().isImagesLoading]).toEqual([upTo(10), false]);
  await act(getNextReviewsWithImages);
  expect(numbers()).toEqual(upTo(20));
});

test('another product starts at page 1, and neither the late answer nor the leaving of the former touches it', async () => {
  const [shampoo, oil] = [await photosOf('onion-shampoo'), await photosOf('onion-hair-oil')];
  await act(shampoo.initializeReviewsWithImages);
  await act(shampoo.getNextReviewsWithImages);

  const { promise: pause, resolve: letAnswer } = Promise.withResolvers<void>();
  connectCore({
    async fetch(input, init) {
      const request = new Request(input, init);
      if (request.url.includes('shampoo')) await pause;
      return standIn.fetch(request);
    },
  });
  await act(async () => {
    const late = shampoo.initializeReviewsWithImages();
    await oil.initializeReviewsWithImages().then(letAnswer);
    await late;
    shampoo.resetReviewsWithImages();
  });
  expect([shampoo.numbers(), oil.numbers()]).toEqual([[], [1]]);
});

test('a page gets its photos back when it returns to the front, but not after its strip has gone', async () => {
  const [shampoo, oil] = [await photosOf('onion-shampoo'), await photosOf('onion-hair-oil')];
  await act(shampoo.initializeReviewsWithImages);
  await act(oil.initializeReviewsWithImages);
  await act(oil.resetReviewsWithImages);
  expect(shampoo.numbers()).toEqual([]);

  await act(() => mockFront.setState({ isInFront: true }));
  await waitFor(() => expect(shampoo.numbers()).toEqual(upTo(10)));

  await act(shampoo.resetReviewsWithImages);
  expect(shampoo.state()).toMatchObject({ isTopImagesLoading: false, loadedPhotosPreview: [] });
});
