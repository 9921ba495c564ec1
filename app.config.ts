import type { ExpoConfig } from 'expo/config';

import { missingSettings } from './src/config/requiredSettings.ts';
import { bundleIdFor } from './src/platform/device/bundleId.ts';
import { RELEASE } from './src/platform/device/release.ts';

const NAMES: Record<string, string> = { ZV: 'Zorvan', RV: 'Ravelle', YL: 'Yulani' };

const { EXPO_PUBLIC_BRAND: brand = 'ZV', EXPO_PUBLIC_ENV: environment = 'STAGING' } = process.env;
// A release that talks to the stand-in back end is a trial and needs nothing else.
const missing = process.env.EXPO_PUBLIC_STAND_IN ? [] : missingSettings();
if (missing.length) throw new Error(`This release lacks build settings (see env.d.ts): ${missing.join(', ')}`);

const isStaging = environment !== 'PRODUCTION';
const name = NAMES[brand] ?? 'Zorvan';
const id = bundleIdFor(brand, environment);

const config: ExpoConfig = {
  name: isStaging ? `${name} Staging` : name,
  slug: 'wellbeing-app',
  scheme: name.toLowerCase(),
  version: RELEASE.version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  ios: {
    bundleIdentifier: id,
    buildNumber: String(RELEASE.build),
    // The stand-in back end speaks plain http.
    infoPlist: isStaging ? { NSAppTransportSecurity: { NSAllowsArbitraryLoads: true } } : {},
  },
  android: { package: id, versionCode: RELEASE.build },
  web: { output: 'single', bundler: 'metro' },
  plugins: [
    ['expo-build-properties', { android: { usesCleartextTraffic: isStaging } }],
    'expo-font',
    'expo-secure-store',
  ],
  experiments: { reactCompiler: true },
};

export default config;
