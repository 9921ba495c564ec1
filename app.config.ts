import type { ExpoConfig } from 'expo/config';

import { branchHosts, kitPlugins, kitsOf } from './scripts/kits/table.ts';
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

const settings = { ...process.env };
const kits = kitsOf(settings);

/** Without the kit for calls nothing in the app listens. */
const hasVideoCalls = kits.some((kit) => kit.name === 'cometchat');
const microphonePermission = hasVideoCalls && 'This lets our doctors hear you in a video call.';

const pictures = `./assets/${name.toLowerCase()}`;

/** Links to these open the app. A phone hands over only secure ones. */
const siteHosts = [
  process.env.EXPO_PUBLIC_SITE_ORIGIN,
  process.env.EXPO_PUBLIC_SECOND_SITE_ORIGIN,
  isStaging ? process.env.EXPO_PUBLIC_STAGING_SITE_ORIGIN : undefined,
].flatMap((origin) => (origin?.startsWith('https://') ? [new URL(origin).hostname] : []));
const linkHosts = [...new Set([...siteHosts, ...branchHosts(settings)])];

/** The app may ask whether these can be opened: the last four belong to the payment apps. */
const QUERIED_SCHEMES = ['whatsapp', 'tel', 'market', 'itms-apps', 'credpay', 'phonepe', 'paytmmp', 'tez'];

const config: ExpoConfig = {
  name: isStaging ? `${name} Staging` : name,
  slug: 'wellbeing-app',
  scheme: name.toLowerCase(),
  version: RELEASE.version,
  icon: `${pictures}/icon.png`,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  ios: {
    bundleIdentifier: id,
    buildNumber: String(RELEASE.build),
    // Even an empty list asks Apple for the capability, which a developer's own account lacks.
    ...(linkHosts.length > 0 && { associatedDomains: linkHosts.map((host) => `applinks:${host}`) }),
    infoPlist: {
      LSApplicationQueriesSchemes: QUERIED_SCHEMES,
      // The stand-in back end speaks plain http.
      ...(isStaging && {
        NSAppTransportSecurity: { NSAllowsArbitraryLoads: true },
        NSLocalNetworkUsageDescription: 'This reaches the trial back end on your computer.',
      }),
    },
  },
  android: {
    package: id,
    versionCode: RELEASE.build,
    // Yulani's customers type their one-time passwords themselves.
    permissions: brand === 'YL' ? [] : ['android.permission.READ_SMS'],
    // The phone book is only read, nothing is drawn over other apps, and the carrier's name needs no permission.
    blockedPermissions: [
      'android.permission.WRITE_CONTACTS',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_PHONE_STATE',
      // The photo library is never read.
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
    ],
    adaptiveIcon: {
      foregroundImage: `${pictures}/icon-foreground.png`,
      monochromeImage: `${pictures}/icon-foreground.png`,
      backgroundImage: `${pictures}/icon-background.png`,
    },
    intentFilters: linkHosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: { scheme: 'https', host },
    })),
  },
  web: { output: 'single', bundler: 'metro' },
  plugins: [
    [
      'expo-build-properties',
      {
        android: {
          usesCleartextTraffic: isStaging,
          extraProguardRules: kits.flatMap(({ proguardRules = [] }) => proguardRules).join('\n'),
          manifestQueries: { intent: QUERIED_SCHEMES.map((scheme) => ({ action: 'VIEW', data: { scheme } })) },
        },
        ios: Object.assign({}, ...kits.map(({ iosBuild }) => iosBuild)),
      },
    ],
    // It only plays short sounds.
    ['expo-audio', { microphonePermission, recordAudioAndroid: false, enableBackgroundPlayback: false }],
    ['expo-contacts', { contactsPermission: `This finds those you know among the customers of ${name}.` }],
    'expo-font',
    ['expo-secure-store', { faceIDPermission: 'This keeps what the app stores for you alone.' }],
    // Android cuts the picture to a circle of 192 points.
    ['expo-splash-screen', { image: `${pictures}/splash.png`, imageWidth: 176, backgroundColor: '#FFFFFF' }],
    [
      'expo-image-picker',
      {
        cameraPermission: hasVideoCalls
          ? 'This lets you take pictures for our doctors, and show yourself to them in a video call.'
          : 'This lets you take pictures for our doctors.',
        photosPermission: 'This lets you choose pictures for our doctors.',
        microphonePermission,
      },
    ],
    // It only adds pictures, and only on iPhones.
    [
      'expo-media-library',
      { savePhotosPermission: 'This saves your prescription among your photos.', granularPermissions: [] },
    ],
    [
      'expo-notifications',
      {
        mode: isStaging ? 'development' : 'production',
        enableRemoteNotifications: kits.some(({ usesApplePushes }) => usesApplePushes),
        // Android's status bar draws only a picture's outline: of the app's icon that is a blank shape.
        icon: `${pictures}/splash.png`,
        sounds: [
          './src/platform/notifications/sounds/reminder_complete_your_tasks.wav',
          './src/platform/notifications/sounds/yulani.wav',
          './src/platform/notifications/sounds/water_reminder.wav',
          './src/platform/notifications/sounds/exercise_reminder.mp3',
          './src/platform/notifications/sounds/sleep_reminder.wav',
        ],
      },
    ],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: `This tells ${name} which advertisement brought you here.` },
    ],
    './scripts/kits/withLeftToRight.ts',
    './scripts/kits/withSourceMap.ts',
    ...kitPlugins({ name, isStaging, settings }),
  ],
  experiments: {
    reactCompiler: true,
    // What two lazy screens share would otherwise go into the browser's start script.
    chunking: { mode: 'granular' },
  },
};

export default config;
