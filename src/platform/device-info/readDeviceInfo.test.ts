/*
 * Checks that readDeviceInfo returns its full set of readings even when some of them fail.
 */
import * as Application from 'expo-application';

import { readDeviceInfo } from '.';

jest.mock('expo-application');
jest.mock('expo-file-system', () => ({ Paths: { totalDiskSpace: 128, availableDiskSpace: 7 } }));

test('a reading that fails is null and spoils no other', async () => {
  jest.mocked(Application.getInstallationTimeAsync).mockResolvedValue(new Date(5));
  jest.mocked(Application.getLastUpdateTimeAsync).mockRejectedValue(new Error('Not on this phone'));
  // Throws at once, whereas the update time above rejects later; both ways of failing must end as
  // null.
  jest.mocked(Application.getAndroidId).mockImplementation(() => {
    throw new Error('Not on this phone');
  });
  const info = await readDeviceInfo();
  expect(info).toMatchObject({ androidId: null, lastUpdateTime: null, firstInstallTime: 5, totalDiskCapacity: 128 });
  // A failed reading keeps its key, so the count covers the whole table.
  expect(Object.keys(info)).toHaveLength(35);
  expect(Object.values(info)).not.toContain(undefined);
});
