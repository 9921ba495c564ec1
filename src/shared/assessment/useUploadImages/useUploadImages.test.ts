/*
 * Drives the upload hook through its own actions, with the HTTP post, the toast and the phone's
 * file access replaced, while the store, the event data and the reading of failures are the real
 * ones. Most tests pick a photo, submit it, and then look at what was posted, shown, reported or
 * left in the state. The upload store outlives a single test, so it is put back before each of
 * them, along with the default answer of the post.
 */
import { act, renderHook } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';
import { AxiosError } from 'axios';

import { type IAnswer, postResource } from '@/core/http';
import { showToast } from '@/core/toast';
import { appendFile } from '@/platform/photo-files';
import { resetCustomer } from '@/session/customer';
import { AppointmentDetailsProvider } from '@/stores/appointments';
import { useConsultationStore } from '@/stores/appointments/useConsultationStore';
import { EVENT_MAP } from '@/utils/analytics';

import { ERROR_UPLOADING_IMAGES, SCHEDULE_TOKEN_DOESNT_EXIST } from './constants';
import type { IUploadParams } from './uploadParams';
import { useUploadedImagesStore } from './useImagesUpload';
import { useUploadImages } from './useUploadImages';

/**
 * Jest lifts `jest.mock` calls above the imports and lets their factories use outer variables
 * whose names begin with `mock`.
 */
const mockSetHomeRefetch = jest.fn();
// Replaces the post alone. `readFailure` stays real, so the tests of failures run through the true
// reading of an error.
jest.mock('@/core/http', () => ({ ...jest.requireActual('@/core/http'), postResource: jest.fn() }));
jest.mock('@/core/toast');
jest.mock('@/navigation/hooks', () => ({ useGoBack: jest.fn }));
jest.mock('@/stores/app-utilities', () => ({ useHomePageRefetch: () => ({ setHomeRefetch: mockSetHomeRefetch }) }));
jest.mock('@/platform/photo-files', () => ({
  // Half a MiB for each photo, whatever its address.
  fileSize: async () => 512 * 1024,
  compressPhoto: async (uri: string) => `small-${uri}`,
  appendFile: jest.fn(),
}));

const post = jest.mocked(postResource);
const SORRY = 'Something went wrong, please try again later.';
const ARRIVED = { errorCode: 200, data: { uploaded: true } };
/**
 * `data` names the slot, not the content of the photo.
 */
const photo = (id: string, data: string) => ({ id, data, uri: `${id}.jpg` });

/**
 * Renders the hook with one photo in the left slot. `submit` looks up `onSubmit` when it is
 * called, because an `onSubmit` from an earlier render would still hold the photos of that render.
 */
async function withPhoto(params: IUploadParams, wrapper?: typeof AppointmentDetailsProvider) {
  const { result } = await renderHook(() => useUploadImages({ route: { params } }), { wrapper });
  await act(() => result.current.actions.onImagesSubmit(photo('1', 'left')));
  return { result, submit: () => act(() => result.current.actions.onSubmit()) };
}

/**
 * The shape in which axios reports an answer with an error status, with the back end's reason in
 * the body.
 */
const refusal = (message: string) =>
  Object.assign(new AxiosError('Status 400'), { response: { status: 400, data: { message } } });

/**
 * Holds back the answer to the next post until the returned function is called, so that a test can
 * act while the upload is under way.
 */
function answerLate() {
  const late = Promise.withResolvers<IAnswer>();
  post.mockReturnValueOnce(late.promise);
  return () => act(async () => late.resolve(ARRIVED));
}

beforeEach(() => {
  // Clears the recorded calls but not the implementations, which is why the default answer is set
  // again on the next line.
  jest.clearAllMocks();
  post.mockResolvedValue(ARRIVED);
  useUploadedImagesStore.setState(useUploadedImagesStore.getInitialState());
});

// Photo 3 takes the left slot from photo 1, photo 2 fills the right one, and 'top' is no slot, so
// 3 and 2 are sent in that order. As `source` is given, the events carry no `AppId`. Two photos of
// 0.5 MiB make a total of 1.
test('keeps one photo for each slot, names it, and reports the first pick alone', async () => {
  const { result, submit } = await withPhoto({ scheduleToken: 'T', source: 'Home' });
  for (const next of [photo('2', 'right'), photo('3', 'left'), photo('4', 'top')]) {
    await act(() => result.current.actions.onImagesSubmit(next));
  }
  expect(await submit()).toBe(true);
  expect(jest.mocked(appendFile).mock.calls.map(([, , file]) => file.name)).toEqual(['photo-3.jpeg', 'photo-2.jpeg']);
  expect(await takeEvents()).toEqual([
    [EVENT_MAP.IMAGE_UPLOAD_INITIATED, {}],
    [EVENT_MAP.IMAGE_UPLOAD_SUBMITTED, {}],
    [EVENT_MAP.IMAGE_UPLOADED, { totalImagesSize: 1, uploadedImagesSize: ['0.5', '0.5'] }],
  ]);
});

// With no token the upload belongs to the current appointment, and T7 is that appointment's own
// token. T8 is another one, and the flag in the last row detaches the photos from any appointment,
// so both report an empty `AppId`.
test.each<[string, IUploadParams]>([
  ['A7', {}],
  ['A7', { scheduleToken: 'T7' }],
  ['', { scheduleToken: 'T8' }],
  ['', { uploadImageWithoutScheduleToken: true }],
])('while the customer deals with appointment A7, "%s" is reported for %j', async (AppId, params) => {
  useConsultationStore.setState({ appointment: { scheduleToken: 'T7', appointmentId: 'A7' } });
  await (await withPhoto(params, AppointmentDetailsProvider)).submit();
  const events = await takeEvents();
  expect(events.map(([, properties]) => properties.AppId)).toEqual([AppId, AppId, AppId]);
});

// The second row shows that the flag wins over an endpoint and that the token is then left out. In
// the third, the hook's `images` replace the field of that name in `payload`. The timeout is 5 ×
// 60,000 = 300,000 ms.
test.each<[IUploadParams, RegExp, unknown]>([
  [{ scheduleToken: 'T' }, /upload-images\?scheduleToken=T$/, expect.any(FormData)],
  [
    { scheduleToken: 'T', endpoint: 'task', uploadImageWithoutScheduleToken: true },
    /scheduleToken=$/,
    expect.any(FormData),
  ],
  [
    { endpoint: 'task', source: 'Habit', payload: { taskId: 7, images: 'none' } },
    /^task$/,
    { taskId: 7, source: 'Habit', endpoint: 'task', scheduleToken: '', images: ['data:image/png;base64,small-1.jpg'] },
  ],
])('chooses the route for %j', async (params, url, body) => {
  await (await withPhoto(params)).submit();
  expect(post.mock.calls).toEqual([[expect.stringMatching(url), body, expect.objectContaining({ timeout: 300_000 })]]);
});

test('photos have arrived also when the code comes as a text', async () => {
  post.mockResolvedValue({ ...ARRIVED, errorCode: '200' });
  expect(await (await withPhoto({ scheduleToken: 'T' })).submit()).toBe(true);
});

test('a page can send no photo to a foreign host', async () => {
  const { submit } = await withPhoto({ endpoint: 'https://other.example/upload', scheduleToken: 'T' });
  expect(await submit()).toBe(false);
  // The address is checked before the post, so the photos never reach it. The customer reads the
  // general text, since no back end gave a reason.
  expect(post).not.toHaveBeenCalled();
  expect(showToast).toHaveBeenCalledWith({ type: 'bad', text1: SORRY });
});

// A rejected call gets its text from `outcomeOf`, with the way out added where the back end names
// a reason. A refusal that resolves, or an answer without `data`, brings no `errorMsg` and gets
// the store's fallback. Code 202 passes the store but not the hook, which wants 200.
test.each<[string, string, () => Promise<IAnswer>, string]>([
  ['without a token', '', async () => ARRIVED, SCHEDULE_TOKEN_DOESNT_EXIST],
  ['without a connection', 'T', () => Promise.reject(new Error('Network Error')), SORRY],
  ['with a reason', 'T', () => Promise.reject(refusal('Too dark')), 'Too dark or upload different images'],
  ['with a refusal', 'T', async () => ({ isError: true, message: 'Too dark' }), 'Image Upload failed'],
  ['with an empty answer', 'T', async () => ({ errorCode: 200 }), 'Image Upload failed'],
  ['with another code', 'T', async () => ({ ...ARRIVED, errorCode: 202 }), ERROR_UPLOADING_IMAGES],
])('fails %s, says so and keeps the photo', async (_, scheduleToken, answer, text1) => {
  post.mockImplementation(answer);
  const { result, submit } = await withPhoto({ scheduleToken, shouldRefetchHomePage: true });
  expect(await submit()).toBe(false);
  expect(showToast).toHaveBeenLastCalledWith({ type: 'bad', text1 });
  expect(result.current.state).toMatchObject({
    uploadedImages: [{ id: '1' }],
    isLoading: false,
    uploadImageSuccess: false,
  });
  // Without a token `send` throws before anything goes out, so the home page has no reason to load
  // again. Every other failure here comes after an attempt to send.
  expect(mockSetHomeRefetch).toHaveBeenCalledTimes(scheduleToken ? 1 : 0);
});

// The form can't be built, so the error isn't an `UploadFailure`: its own text is logged and the
// customer gets the general one.
test('a photo that the phone can’t read fails in our words', async () => {
  jest.mocked(appendFile).mockRejectedValueOnce(new Error('ENOENT: no such file'));
  expect(await (await withPhoto({ scheduleToken: 'T' })).submit()).toBe(false);
  expect(showToast).toHaveBeenLastCalledWith({ type: 'bad', text1: ERROR_UPLOADING_IMAGES });
});

test('a double press uploads once, and what arrives after a fresh start is no success', async () => {
  const arrive = answerLate();
  const { result } = await withPhoto({ scheduleToken: 'T' });
  const { onSubmit, startAfresh } = result.current.actions;
  // `void` keeps `act` from waiting for the two submits, which can't end before `arrive` is
  // called.
  await act(async () => void Promise.all([onSubmit(), onSubmit()]));
  await act(startAfresh);
  await arrive();
  expect(post).toHaveBeenCalledTimes(1);
  expect(showToast).not.toHaveBeenCalled();
  expect(result.current.state).toMatchObject({ uploadedImages: [], uploadImageSuccess: false, isLoading: false });
});

// The first upload fills the store, the second is still open when the customer changes. Its late
// answer may neither fill the store again nor show a toast.
test('nothing of an upload is left for the next customer', async () => {
  const { result, submit } = await withPhoto({ scheduleToken: 'T' });
  await submit();
  expect(result.current.state.isImageUploaded).toBe(true);

  const arrive = answerLate();
  await act(async () => void result.current.actions.onSubmit());
  await act(resetCustomer);
  await arrive();
  expect(useUploadedImagesStore.getState()).toEqual(useUploadedImagesStore.getInitialState());
  expect(showToast).not.toHaveBeenCalled();
});
