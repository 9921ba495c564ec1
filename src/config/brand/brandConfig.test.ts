import type { IBrandConfig } from './brandRecords';

const mockLogError = jest.fn();
const mockGetString = jest.fn<string | null, [string]>();
const mockGetBundleId = jest.fn<string, []>();
jest.mock('@/core/errors/logError', () => ({ logError: mockLogError }));
jest.mock('@/core/storage/MMKVStorage', () => ({ MMKVStorage: { getString: mockGetString } }));
jest.mock('@/platform/device', () => ({ getBundleId: mockGetBundleId }));

function start({ bundleId = 'com.zorvan.app.staging', stored = null as string | null } = {}): IBrandConfig {
  mockGetBundleId.mockReturnValue(bundleId);
  mockGetString.mockImplementation((key) => (key === 'api_key_configs' ? stored : null));
  jest.resetModules();
  return jest.requireActual<typeof import('./brandConfig')>('./brandConfig').BRAND_CONFIG;
}

const { env } = process;
afterEach(() => {
  process.env = env;
  jest.clearAllMocks();
});

test('without settings the app talks to the stand-in back end', () => {
  expect(start()).toMatchObject({
    BASE_URL: 'http://localhost:4010/portal/',
    BASE_URL_HOST: 'localhost:4010',
    BASE_FALL_BACK_URL: 'http://localhost:4010/cdn/portal/',
    BASE_HABIT: 'http://localhost:4010',
  });
});

test('the login of the staging site is part of its address, whatever characters it has', () => {
  process.env = {
    ...env,
    EXPO_PUBLIC_SITE_ORIGIN: 'https://www.example.com',
    EXPO_PUBLIC_STAGING_SITE_ORIGIN: 'https://staging.example.com',
    EXPO_PUBLIC_STAGING_SITE_USER: 'team',
    EXPO_PUBLIC_STAGING_SITE_PASSWORD: 'p@ss/$&',
  };
  expect(start()).toMatchObject({
    BASE_HABIT: 'https://team:p%40ss%2F%24%26@staging.example.com',
    PAYMENT_END_URL: 'https://www.example.com',
  });
  expect(start({ bundleId: 'com.zorvan.app' }).BASE_HABIT).toBe('https://www.example.com');
});

describe('stored overrides', () => {
  test.each([
    ['replace a key', { BASE_URL: 'https://new.example.com/portal/' }],
    ['replace an inner record whole', { ROOK: { enableLogs: false } }],
    ['add a key that the environment lacks', { FB_APP_ID: '123456789012345' }],
  ])('%s and leave the others', (_, overrides) => {
    const builtIn = start();
    expect(start({ stored: JSON.stringify(overrides) })).toEqual({ ...builtIn, ...overrides });
  });

  test('of the wrong kind are left out, or the app could never fetch better ones', () => {
    const builtIn = start();
    const stored = JSON.stringify({
      BASE_URL: null,
      BASE_FALL_BACK_URL: 7,
      ROOK: 'on',
      NEWRELIC_AGENT_TOKEN: { ANDROID: { key: 'x' } },
      MIXPANEL_KEY: 'new',
    });
    expect(start({ stored })).toEqual({ ...builtIn, MIXPANEL_KEY: 'new' });
  });

  test.each(['', 'api.example/portal/', '/portal/', 'https://', 'ftp://api.example/', 'http://api.example/portal/'])(
    'that give "%s" for an address of a release are left out',
    (BASE_URL) => {
      const bundleId = 'com.zorvan.app';
      expect(start({ bundleId, stored: JSON.stringify({ BASE_URL, BASE_HABIT: BASE_URL }) })).toEqual(
        start({ bundleId }),
      );
    },
  );

  test('may name the http address of a trial server in a staging build', () => {
    const BASE_URL = 'http://192.168.0.7:4010/portal/';
    expect(start({ stored: JSON.stringify({ BASE_URL }) })).toMatchObject({ BASE_URL });
  });

  test.each(['{"BASE_URL":', 'null', '["BASE_URL"]'])('that read %s are logged and ignored', (stored) => {
    const builtIn = start();
    expect(start({ stored })).toEqual(builtIn);
    expect(mockLogError).toHaveBeenCalledTimes(1);
  });
});
