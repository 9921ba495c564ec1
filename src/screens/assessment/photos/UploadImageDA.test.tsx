/*
 * Tests the chat's photo step through its rendered output and mocked actions: when it answers,
 * when its tiles lock, and which guide tab opens.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { imageUploadDataDefault } from '@/shared/assessment/useUploadImages';

import { UploadImageDA } from './UploadImageDA';

test('only an upload that succeeds while the step shows answers it', async () => {
  const actions = { onValueChange: jest.fn(), startAfresh: jest.fn() };
  const step = (uploadImageSuccess: boolean) => (
    <UploadImageDA state={{ option: 5, uploadImageSuccess }} actions={actions} />
  );
  // Mounts with success already set, which stands for an earlier upload: it must clear the photos
  // but give no answer.
  await render(step(true));
  expect(actions.startAfresh).toHaveBeenCalledTimes(1);
  expect(actions.onValueChange).not.toHaveBeenCalled();

  // False to true answers once; the second true is no change, so the total stays at one call.
  for (const hasSucceeded of [false, true, true]) await screen.rerender(step(hasSucceeded));
  expect(actions.onValueChange.mock.calls).toEqual([[[{ option: 5, text: 'I have submitted the images' }]]]);
});

test('what is being sent can’t be changed', async () => {
  await render(<UploadImageDA state={{ isLoading: true }} actions={{}} />);
  for (const tile of screen.getAllByLabelText('uploadImageTile')) expect(tile).toBeDisabled();
});

// No tab is called "sleep", so no Crown example shows at first, yet pressing Skin must still open
// that tab.
test.each([
  ['hair', 1],
  ['sleep', 0],
])('the guide for "%s" opens at its tab, if it has one', async (category, crowns) => {
  await render(<UploadImageDA state={{ ...imageUploadDataDefault, category, toggleBottomSheet: true }} actions={{}} />);
  await screen.findByText('What to upload ?');
  expect(screen.queryAllByText('Take a pic of your Crown')).toHaveLength(crowns);
  await fireEvent.press(screen.getByText('Skin'));
  expect(screen.getByText(/^Click a selfie/)).toBeOnTheScreen();
});
