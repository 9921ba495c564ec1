/*
 * Tests product views that are rendered directly with props, without a page entry or screen
 * context around them. They check what becomes visible and what the views hand to their actions,
 * including the cases where a field is empty or absent.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import Description from './Description';
import { ClinicalProofListing } from './explainers/ClinicalProofCard';
import { WhatDoesProductDoList } from './explainers/WhatDoesProductDo';
import HTUnlockCard from './HTUnlockCard';
import ProductPreviewBottomSheet from './ProductPreviewBottomSheet';

test('a preview shows its product and tabs, hands on "All Details", and says when it goes away', async () => {
  const productData = { name: 'Serum', pricing: { actualPrice: 699, discountedPrice: 549 } };
  const actions = { onAllDetailsClick: jest.fn(), forceCloseProductPreview: jest.fn() };
  // The actions are spread into a new object on each call, so the rerender below also changes
  // their identity. A preview that took this for closing would fail the later check.
  const preview = (productLoading: boolean) => (
    <ProductPreviewBottomSheet
      showProductPreview
      productLoading={productLoading}
      productData={productData}
      productDetailsSummary="Light"
      howToUseSummary="Daily"
      actions={{ ...actions }}
    />
  );
  const { rerender, unmount } = await render(preview(true));
  // The product is already there while loading, so its absence from the screen is due to the flag.
  expect(screen.queryByText('Serum')).toBeNull();
  await rerender(preview(false));
  for (const text of ['₹549', '699', '40 units sold', 'Light']) expect(screen.getByText(text)).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('How to Use ?'));
  expect(screen.getByText('Daily')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('All Details'));
  // The action receives the product data as a whole, not just a name or an id.
  expect(actions.onAllDetailsClick).toHaveBeenCalledWith(productData);
  expect(actions.forceCloseProductPreview).not.toHaveBeenCalled();
  await unmount();
  // Unmounting is what triggers the call, and it must come once, even though the preview was
  // rendered twice.
  expect(actions.forceCloseProductPreview).toHaveBeenCalledTimes(1);
});

// A side with an empty text or with no fields gets no tab, so one tab remains in both rows, and
// its text shows without a press.
test.each([
  [{ title: 'Details', text: 'A' }, { title: 'Use', text: '' }, 'A'],
  [{}, { title: 'Use', text: 'B' }, 'B'],
])('details %j and usage %j make one tab, which shows %s', async (details, usage, text) => {
  await render(<Description state={{ details, usage }} />);
  expect(screen.getAllByRole('tab')).toHaveLength(1);
  expect(screen.getByText(text)).toBeVisible();
});

test('a proof with a picture opens its sheet; any other is left to the page', async () => {
  const onClinicalProofClick = jest.fn();
  // Proof B has an address but no picture, which is the one difference that decides between page
  // and sheet.
  const clinicalProofs = [
    { id: 'a', title: 'A', targetImage: 'https://images.example/a.png', targetUrl: 'https://a.example' },
    { id: 'b', title: 'B', targetUrl: 'https://b.example' },
  ];
  await render(<ClinicalProofListing clinicalProofs={clinicalProofs} actions={{ onClinicalProofClick }} />);
  await fireEvent.press(screen.getByLabelText('Show proof: B'));
  expect(screen.queryByTestId('dash')).toBeNull();
  await fireEvent.press(screen.getByLabelText('Show proof: A'));
  expect(screen.getByTestId('dash')).toBeOnTheScreen();
  // Still a single call after both presses: opening the sheet for A did not also report its
  // address.
  expect(onClinicalProofClick.mock.calls).toEqual([['https://b.example']]);
});

test('the habit card hands on address and code, also where it lacks one', async () => {
  const onHTClick = jest.fn();
  await render(<HTUnlockCard data={{ code: 'HAIR', label: 'Start' }} actions={{ onHTClick }} />);
  await fireEvent.press(screen.getByText('Start'));
  // The data holds no address, and the action gets an empty string in its place instead of
  // undefined.
  expect(onHTClick).toHaveBeenCalledWith('', 'HAIR');
});

// A lone card has no neighbour to be joined to. Three cards have two gaps, and the four lines come
// to two for each gap.
test.each([
  [1, 0],
  [3, 4],
])('a timeline of %d cards has %d lines', async (length, lines) => {
  await render(<WhatDoesProductDoList data={Array.from({ length }, (_, id) => ({ id: `${id}`, duration: 'Week' }))} />);
  expect(screen.queryAllByTestId('connector')).toHaveLength(lines);
});
