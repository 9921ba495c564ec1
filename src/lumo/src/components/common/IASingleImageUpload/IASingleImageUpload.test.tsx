import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { logError } from '@/core/errors/logError';
import { toast } from '@/core/toast';
import { pickPhoto } from '@/platform/camera';

import IASingleImageUpload, { getImage } from '.';

jest.mock('@/core/errors/logError');
jest.mock('@/core/toast/showToast');
jest.mock('@/platform/camera');

const photo = { uri: 'file:///scalp.jpg', fileName: 'scalp.jpg', fileType: 'image/jpeg' };
const onImagesSubmit = jest.fn();
const onImageCancelled = jest.fn();

beforeEach(() => {
  jest.resetAllMocks();
  jest.useFakeTimers({ now: 1000 });
  jest.mocked(pickPhoto).mockResolvedValue(photo);
});
afterEach(() => jest.useRealTimers());

async function pick(source: string) {
  await fireEvent.press(screen.getByTestId('uploadImageTile'));
  await fireEvent.press(screen.getByText(source));
  expect(screen.queryByText(source)).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(500));
}

test('a photo is picked, replaced and removed, but not while it is being sent', async () => {
  const tile = (isDisabled: boolean) => (
    <IASingleImageUpload state={{ data: 'left', isDisabled }} actions={{ onImagesSubmit, onImageCancelled }} />
  );
  await render(tile(false));
  await pick('Choose From Gallery');
  await pick('Choose From Camera');
  expect(jest.mocked(pickPhoto).mock.calls).toEqual([[{ isCamera: false }], [{ isCamera: true }]]);
  expect(onImagesSubmit.mock.calls).toEqual([
    [{ ...photo, id: '1500', data: 'left' }],
    [{ ...photo, id: '2000', data: 'left' }],
  ]);
  expect(onImageCancelled).not.toHaveBeenCalled();

  await screen.rerender(tile(true));
  expect(screen.getByLabelText('uploadImageTile')).toBeDisabled();
  expect(screen.queryByLabelText('canceluploadedImage')).toBeNull();

  await screen.rerender(tile(false));
  await fireEvent.press(screen.getByTestId('canceluploadedImage'));
  expect(onImageCancelled.mock.calls).toEqual([['2000']]);
  expect(screen.queryByTestId('canceluploadedImage')).toBeNull();
});

test('who backs out keeps what was there, as does who forbids the camera, and is told why', async () => {
  await render(<IASingleImageUpload actions={{ onImagesSubmit, onImageCancelled }} />);
  await pick('Choose From Gallery');
  jest.mocked(pickPhoto).mockResolvedValueOnce(null);
  await pick('Choose From Gallery');
  expect(toast).not.toHaveBeenCalled();
  jest.mocked(pickPhoto).mockRejectedValueOnce(new Error('Not allowed'));
  await pick('Choose From Camera');
  expect(logError).toHaveBeenCalledTimes(1);
  expect(toast).toHaveBeenCalledWith('warning', expect.stringContaining('settings'));
  expect(onImagesSubmit).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('canceluploadedImage')).toBeOnTheScreen();
});

test.each([
  [undefined, { data: {} }],
  [0, { data: 0 }],
  [null, {}],
  ['', {}],
])('a photo for the slot %j carries %j', async (data, slot) => {
  await getImage({ data, onImagesSubmit });
  expect(onImagesSubmit).toHaveBeenCalledWith({ ...photo, id: '1000', ...slot });
});
