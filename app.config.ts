import type { ExpoConfig } from 'expo/config';

import { bundleIdFor } from './src/platform/device/bundleId.ts';

const NAMES: Record<string, string> = { ZV: 'Zorvan', RV: 'Ravelle', YL: 'Yulani' };

const { EXPO_PUBLIC_BRAND: brand = 'ZV', EXPO_PUBLIC_ENV: environment = 'STAGING' } = process.env;
const isStaging = environment !== 'PRODUCTION';
const name = NAMES[brand] ?? 'Zorvan';
const id = bundleIdFor(brand, environment);

const config: ExpoConfig = {
  name: isStaging ? `${name} Staging` : name,
  slug: 'wellbeing-app',
  scheme: name.toLowerCase(),
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  ios: {
    bundleIdentifier: id,
    // The stand-in back end speaks plain http.
    infoPlist: isStaging ? { NSAppTransportSecurity: { NSAllowsArbitraryLoads: true } } : {},
  },
  android: { package: id },
  web: { output: 'single', bundler: 'metro' },
  plugins: [
    ['expo-build-properties', { android: { usesCleartextTraffic: isStaging } }],
    'expo-font',
    'expo-secure-store',
  ],
  experiments: { reactCompiler: true },
};

export default config;
