import { saveToLibraryAsync } from 'expo-media-library/legacy';
import { PermissionsAndroid, Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';

import { toast } from '@/core/toast';
import { Share } from '@/platform/share';

import { downloadImage, downloadPdf } from './downloads';

jest.mock('@/core/toast');

const config = jest.spyOn(BlobUtil, 'config');

const PDF = 'https://files.example/rx.pdf';
const PICTURE = 'https://files.example/rx.jpg?signature=a/b';

/** What the customer is told after the toast of the start. */
async function outcomeOf(download: () => void, os: 'ios' | 'android', status = 200) {
  jest.clearAllMocks();
  jest.replaceProperty(Platform, 'OS', os);
  config.mockReturnValue({ fetch: async () => ({ info: () => ({ status }) }) } as never);
  download();
  await new Promise(setImmediate);
  return jest.mocked(toast).mock.calls.map(([, text]) => text)[1];
}

test.each([
  [PDF, 200, true, 'Prescription Downloaded Successfully.'],
  [PDF, 200, false, undefined],
  [PDF, 404, true, 'Error in downloading prescription'],
  ['file:///etc/hosts', 200, true, 'Failed to download PDF'],
])('an iPhone given %s, status %d and a share of %s says %s', async (url, status, isShared, told) => {
  jest.spyOn(Share, 'open').mockResolvedValue(isShared);
  expect(await outcomeOf(() => downloadPdf(url), 'ios', status)).toBe(told);
});

test('Android saves a picture among the downloads, under a name without the query', async () => {
  expect(await outcomeOf(() => downloadImage(PICTURE), 'android')).toBe('Prescription downloaded successfully');
  expect(config.mock.lastCall?.[0].addAndroidDownloads?.path).toMatch(/^\/downloads\/\d+-rx\.jpg$/);
});

test.each([
  [28, 'granted', 1, 'Prescription downloaded successfully'],
  [28, 'denied', 1, 'Failed to download prescription'],
  [29, 'denied', 0, 'Prescription downloaded successfully'],
] as const)('two pictures on Android level %d, with storage %s, ask %d times', async (level, answer, times, told) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(level);
  const request = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue(answer);
  await outcomeOf(() => [PICTURE, PICTURE].forEach(downloadImage), 'android');
  expect(jest.mocked(toast).mock.lastCall?.[1]).toBe(told);
  expect(request).toHaveBeenCalledTimes(times);
});

test.each([
  [200, 'Prescription downloaded successfully', 1],
  [403, 'Failed to download prescription', 0],
])('a picture with status %d on an iPhone says "%s"', async (status, told, saved) => {
  expect(await outcomeOf(() => downloadImage(PICTURE), 'ios', status)).toBe(told);
  expect(saveToLibraryAsync).toHaveBeenCalledTimes(saved);
});
