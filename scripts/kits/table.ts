// The kits of outside services. app.config.ts and metro.config.js load this file, so it imports nothing.

type Settings = Readonly<Record<string, string | undefined>>;
type Plugin = string | [name: string, options: object];

export type Phone = 'android' | 'ios';

/** The app that is being built. */
interface IApp {
  name: string;
  isStaging: boolean;
  settings: Settings;
}

interface IKit {
  /** Phones take `thing.native.<name>.ts` (or `.android.`, `.ios.`) in the place of `thing.ts`. */
  name: string;
  /** Its keys, which come all or none. A kit that needs none is in every build. */
  settings: readonly string[];
  /** The only brand that has a use for it. */
  brand?: string;
  /** Those with native code, for both phones or one. */
  packages?: readonly string[];
  androidPackages?: readonly string[];
  iosPackages?: readonly string[];
  /** Whether it has Apple deliver pushes, which a free account may not sign for. */
  usesApplePushes?: true;
  /** What the app's script takes in without there being anything to link. */
  scriptPackages?: readonly string[];
  /** Gets the keys in the order of `settings`. */
  plugins?: (keys: string[], app: IApp) => Plugin[];
  /** For expo-build-properties. */
  iosBuild?: object;
  /** What Android's shrinker has to leave alone, where the kit doesn't tell it itself. */
  proguardRules?: readonly string[];
}

/** Where the link service's links lead. On its own domain each app has a second host. */
export function branchHosts({ EXPO_PUBLIC_BRANCH_KEY: key, EXPO_PUBLIC_BRANCH_ROOT_URL: root }: Settings): string[] {
  if (!key || !root?.startsWith('https://')) return [];
  const { hostname } = new URL(root);
  return hostname.endsWith('.app.link') ? [hostname, hostname.replace('.', '-alternate.')] : [hostname];
}

export const KITS: readonly IKit[] = [
  {
    name: 'firebase',
    settings: ['EXPO_PUBLIC_FIREBASE_ANDROID_FILE', 'EXPO_PUBLIC_FIREBASE_IOS_FILE'],
    packages: ['@react-native-firebase/app', '@react-native-firebase/analytics', '@react-native-firebase/crashlytics'],
    // On Android expo-notifications has Firebase's token already.
    iosPackages: ['@react-native-firebase/messaging'],
    usesApplePushes: true,
    plugins: ([androidFile, iosFile]) => [
      ['./scripts/kits/withFirebase.ts', { androidFile, iosFile }],
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      '@react-native-firebase/crashlytics',
    ],
    iosBuild: {
      useFrameworks: 'static',
      forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBCrashlytics', 'RNFBMessaging'],
    },
  },
  {
    name: 'mixpanel',
    settings: ['EXPO_PUBLIC_MIXPANEL_KEY'],
    packages: ['mixpanel-react-native', 'react-native-get-random-values'],
  },
  {
    name: 'clevertap',
    settings: ['EXPO_PUBLIC_CLEVERTAP_ACCOUNT_ID', 'EXPO_PUBLIC_CLEVERTAP_TOKEN'],
    packages: ['clevertap-react-native', '@clevertap/clevertap-expo-plugin'],
    usesApplePushes: true,
    plugins: ([accountId, accountToken], { isStaging, settings }) => [
      // Of two plugins the later one writes first.
      './scripts/kits/withSharedPushes.ts',
      [
        '@clevertap/clevertap-expo-plugin',
        {
          accountId,
          accountToken,
          accountRegion: settings.EXPO_PUBLIC_CLEVERTAP_REGION,
          android: { features: { enablePush: Boolean(settings.EXPO_PUBLIC_FIREBASE_ANDROID_FILE) } },
          ios: { mode: isStaging ? 'development' : 'production' },
        },
      ],
    ],
  },
  {
    name: 'branch',
    settings: ['EXPO_PUBLIC_BRANCH_KEY'],
    packages: ['react-native-branch', '@config-plugins/react-native-branch'],
    plugins: ([apiKey], { settings }) => [
      ['@config-plugins/react-native-branch', { apiKey, iosUniversalLinkDomains: branchHosts(settings) }],
      './scripts/kits/withBranchStart.ts',
    ],
  },
  {
    name: 'facebook',
    settings: ['EXPO_PUBLIC_FB_APP_ID', 'EXPO_PUBLIC_FB_CLIENT_TOKEN'],
    packages: ['react-native-fbsdk-next'],
    plugins: ([appID, clientToken], { name }) => [
      [
        'react-native-fbsdk-next',
        {
          appID,
          clientToken,
          displayName: name,
          scheme: `fb${appID}`,
          // The launch switches them on, in production alone.
          isAutoInitEnabled: false,
          autoLogAppEventsEnabled: false,
          advertiserIDCollectionEnabled: false,
        },
      ],
    ],
  },
  {
    name: 'newrelic',
    settings: ['EXPO_PUBLIC_NEWRELIC_ANDROID_TOKEN', 'EXPO_PUBLIC_NEWRELIC_IOS_TOKEN'],
    packages: ['newrelic-react-native-agent'],
    plugins: () => ['newrelic-react-native-agent'],
    // Without them a release may report no crash.
    proguardRules: [
      '-keep class com.newrelic.** { *; }',
      '-dontwarn com.newrelic.**',
      '-keepattributes Exceptions, Signature, InnerClasses, EnclosingMethod, SourceFile, LineNumberTable',
    ],
  },
  {
    name: 'juspay',
    settings: ['EXPO_PUBLIC_JUSPAY_MERCHANT_ID'],
    packages: ['hyper-sdk-react'],
    plugins: ([clientId]) => [['./scripts/kits/withJuspay.ts', { clientId }]],
  },
  {
    name: 'cometchat',
    settings: ['EXPO_PUBLIC_COMETCHAT_APP_ID'],
    packages: [
      '@cometchat/calls-sdk-react-native',
      '@react-native-community/netinfo',
      'react-native-background-timer',
      'react-native-webrtc',
    ],
    scriptPackages: ['@cometchat/chat-sdk-react-native', 'react-native-callstats'],
    plugins: () => ['./scripts/kits/withVideoCalls.ts'],
  },
  {
    name: 'rook',
    settings: ['EXPO_PUBLIC_ROOK_CLIENT_UUID', 'EXPO_PUBLIC_ROOK_PASSWORD'],
    // Apple asks each app with it what it does with health data, and only Zorvan counts steps.
    brand: 'ZV',
    iosPackages: ['react-native-rook-sdk'],
    plugins: () => ['./scripts/kits/withHealthData.ts'],
  },
  {
    name: 'sms',
    settings: [],
    androidPackages: ['react-native-otp-verify'],
    plugins: () => ['./scripts/kits/withSms.ts'],
  },
  { name: 'updates', settings: [], androidPackages: ['expo-in-app-updates'] },
];

/** Those that a build with these settings contains. Half a kit's keys are a mistake, which stops the build. */
export const kitsOf = (settings: Settings): IKit[] =>
  KITS.filter((kit) => {
    const { EXPO_PUBLIC_BRAND: brand = 'ZV' } = settings;
    if (kit.brand && kit.brand !== brand) return false;
    const missing = kit.settings.filter((name) => !settings[name]);
    if (missing.length === 0) return true;
    if (missing.length === kit.settings.length) return false;
    throw new Error(`The kit "${kit.name}" also needs ${missing.join(', ')} (see env.d.ts).`);
  });

/** Without a phone: those for either. */
export const packagesOf = (kits: readonly IKit[], phone?: Phone): string[] =>
  kits.flatMap(({ packages = [], androidPackages = [], iosPackages = [] }) => [
    ...packages,
    ...(phone === 'ios' ? [] : androidPackages),
    ...(phone === 'android' ? [] : iosPackages),
  ]);

/** What the kits add to the native projects, and what keeps the other kits out of them. */
export function kitPlugins(app: IApp): Plugin[] {
  const kits = kitsOf(app.settings);
  const unlinkedOn = (phone: Phone) => packagesOf(KITS).filter((name) => !packagesOf(kits, phone).includes(name));
  const keysOf = (kit: IKit) => kit.settings.map((name) => app.settings[name] ?? '');
  return [
    ...kits.flatMap((kit) => kit.plugins?.(keysOf(kit), app) ?? []),
    ['./scripts/kits/withoutPackages.ts', { android: unlinkedOn('android'), ios: unlinkedOn('ios') }],
  ];
}
