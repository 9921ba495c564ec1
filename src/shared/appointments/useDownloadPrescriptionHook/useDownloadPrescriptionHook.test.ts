import { renderHook } from '@testing-library/react-native';
import { Alert, PermissionsAndroid, Platform, Share } from 'react-native';
import BlobUtil from 'react-native-blob-util';

import { useDownloadPrescriptionHook } from '.';

const ADDRESS = 'https://files.example/rx.pdf';
const SAVED = 'Prescription Downloaded Successfully.';
const FAILED = 'Error in downloading prescription';
const NO_PERMISSION = 'You need to give storage permission to download the file';

const alert = jest.spyOn(Alert, 'alert').mockImplementation();
const fetchFile = jest.fn();
const config = jest.spyOn(BlobUtil, 'config').mockReturnValue({ fetch: fetchFile } as never);
const unlink = jest.spyOn(BlobUtil.fs, 'unlink');
const share = jest.spyOn(Share, 'share');

interface IPhone {
  /** An iPhone when there is none. */
  android?: number;
  permission?: 'granted' | 'denied';
  status?: number;
  sheet?: 'sharedAction' | 'dismissedAction';
  url?: string;
}

async function download({
  android,
  permission = 'denied',
  status = 200,
  sheet = 'sharedAction',
  url = ADDRESS,
}: IPhone) {
  jest.clearAllMocks();
  jest.replaceProperty(Platform, 'OS', android ? 'android' : 'ios');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(android ?? '18');
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue(permission);
  share.mockResolvedValue({ action: sheet, activityType: undefined });
  fetchFile.mockImplementation(async () => {
    if (android && status !== 200) throw new Error('Download manager failed');
    return { info: () => ({ status }) };
  });
  const { result } = await renderHook(() => useDownloadPrescriptionHook(url));
  await result.current.actions.handleOnDownloadPrescription();
}

test.each<[IPhone, string[], number]>([
  [{}, [SAVED], 1],
  [{ sheet: 'dismissedAction' }, [], 1],
  [{ status: 404 }, [FAILED], 1],
  [{ url: '' }, [FAILED], 0],
  [{ url: 'https://files.example/my rx.pdf' }, [FAILED], 0],
  [{ url: 'file:///etc/hosts' }, [FAILED], 0],
  [{ android: 33 }, [SAVED], 1],
  [{ android: 33, status: 500 }, [FAILED], 1],
  [{ android: 32 }, [NO_PERMISSION], 0],
  [{ android: 32, permission: 'granted' }, [SAVED], 1],
])('%j: the customer is told %j', async (phone, alerts, requests) => {
  await download(phone);
  expect(alert.mock.calls.flat()).toEqual(alerts);
  expect(fetchFile).toHaveBeenCalledTimes(requests);
});

test('Android saves into the public downloads', async () => {
  await download({ android: 34 });
  expect(config.mock.lastCall?.[0].addAndroidDownloads).toMatchObject({
    useDownloadManager: true,
    path: expect.stringMatching(/^\/downloads\/Prescription_\d+\.pdf$/),
  });
});

test('an iPhone neither keeps nor offers an error page', async () => {
  await download({ status: 404 });
  expect(unlink).toHaveBeenCalledWith(expect.stringMatching(/^\/documents\/Prescription_/));
  expect(share).not.toHaveBeenCalled();
});
