import { missingSettings } from './requiredSettings';

test('a release names each setting it lacks', () => {
  const settings: BuildSettings = {
    EXPO_PUBLIC_ENV: 'PRODUCTION',
    EXPO_PUBLIC_BRAND: 'RV',
    EXPO_PUBLIC_MIXPANEL_KEY: '',
  };
  const missing = missingSettings(settings);
  expect(missing).toEqual(expect.arrayContaining(['EXPO_PUBLIC_API_ORIGIN', 'EXPO_PUBLIC_MIXPANEL_KEY']));
  expect(missing).not.toContain('EXPO_PUBLIC_BRAND');
  expect(missing).not.toContain('EXPO_PUBLIC_STAND_IN');
  expect(missing.filter((name) => /GOKWIK|ROOK/.test(name))).toEqual([]);
  expect(missingSettings({ ...settings, EXPO_PUBLIC_BRAND: 'ZV' })).toContain('EXPO_PUBLIC_ROOK_PASSWORD');

  const filled = Object.fromEntries(missing.map((name) => [name, 'value']));
  expect(missingSettings({ ...settings, ...filled })).toEqual([]);
});

test('other builds may leave them out', () => {
  expect(missingSettings({ EXPO_PUBLIC_ENV: 'STAGING' })).toEqual([]);
  expect(missingSettings({})).toEqual([]);
});
