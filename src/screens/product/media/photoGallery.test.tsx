/*
 * Opens the gallery in the mounted app while the first request for reviews fails, and checks that
 * trying again starts from the first page.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';

test('photos that can’t be had can be asked for again, from the first on', async () => {
  const { standIn, until } = await mountApp();
  const path = '/portal/product/ruro/onion-shampoo/review';
  standIn.faults.set({ path, kind: 'failing', times: 1 });
  await openScreen('PDPImageGallery', { urlKey: 'onion-shampoo' });
  // The end of the still empty list reaches loadMoreOnce too. The exact list of pages below shows
  // that this adds no request.
  await fireEvent(screen.container.queryAll(({ props }) => props.onEndReached)[0]!, 'endReached');
  await fireEvent.press(await screen.findByText('Try again'));
  await until(() => screen.getAllByRole('button', { name: /-0$/ }));
  const pages = standIn.requests
    .filter((request) => request.path === path)
    .map(({ url }) => new URL(url).searchParams.get('page'));
  expect(pages).toEqual(['1', '1']);
});
