import { getBundleId } from '@/platform/device';

import { getCurrentBrand, getCurrentEnvironment } from './currentBrand';

jest.mock('@/platform/device');

test.each([
  ['com.zorvan.app.staging', 'ZV', 'STAGING'],
  ['com.ravelle.app', 'RV', 'PRODUCTION'],
  ['com.ravelle.yulani', 'YL', 'PRODUCTION'],
  ['com.yulani.app.STAGING', 'YL', 'PRODUCTION'],
  ['com.example.staging', 'ZV', 'STAGING'],
  ['', 'ZV', 'PRODUCTION'],
])('the identifier "%s" is %s in %s', (bundleId, brand, environment) => {
  jest.mocked(getBundleId).mockReturnValue(bundleId);
  expect([getCurrentBrand(), getCurrentEnvironment()]).toEqual([brand, environment]);
});
