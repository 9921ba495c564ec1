const { env } = process;
afterEach(() => {
  process.env = env;
});

test.each([
  [
    'the web site in all its addresses, without the login of the staging one',
    {
      EXPO_PUBLIC_SITE_ORIGIN: 'https://zorvan.example',
      EXPO_PUBLIC_SECOND_SITE_ORIGIN: 'https://www.zorvan.example',
      EXPO_PUBLIC_STAGING_SITE_ORIGIN: 'https://staging.zorvan.example',
      EXPO_PUBLIC_STAGING_SITE_USER: 'team',
    },
    ['https://zorvan.example/', 'https://www.zorvan.example/', 'https://staging.zorvan.example/'],
  ],
  [
    'no staging site in a release',
    {
      EXPO_PUBLIC_ENV: 'PRODUCTION',
      EXPO_PUBLIC_SITE_ORIGIN: 'https://zorvan.example',
      EXPO_PUBLIC_STAGING_SITE_ORIGIN: 'https://staging.zorvan.example',
    },
    ['https://zorvan.example/'],
  ],
  ['the stand-in back end, when the build was told of no site', {}, ['http://localhost:4010/']],
])('links lead to %s', (_, settings, prefixes) => {
  process.env = { ...env, ...settings };
  jest.resetModules();
  expect(jest.requireActual<typeof import('./origins')>('./origins').WEB_PREFIXES).toEqual(prefixes);
});
