import { deepEqual, ok } from 'node:assert/strict';
import { cpSync, globSync, readFileSync, symlinkSync } from 'node:fs';
import { join, resolve } from 'node:path';

import type { Outcome } from './checks.ts';
import { checkKitsInProjects, DUMMY_KEYS, writeDummyFiles } from './kits/checks.ts';
import { run, temporaryFolder } from './tools.ts';

interface IPackage {
  dependencies?: Record<string, string>;
  peerDependencies?: Record<string, string>;
  peerDependenciesMeta?: Record<string, { optional?: boolean }>;
}

interface IBuild {
  settings: Record<string, string>;
  identifier: string;
  scheme: string;
  hosts: string[];
  /** Beside those that every build asks for. */
  permissions: string[];
  /** The same on iPhones. */
  iosPermissions?: string[];
  /** Beside those that every build blocks. */
  blocked: string[];
}

const BUILDS: IBuild[] = [
  {
    settings: {
      EXPO_PUBLIC_BRAND: 'ZV',
      EXPO_PUBLIC_ENV: 'STAGING',
      EXPO_PUBLIC_SITE_ORIGIN: 'https://zorvan.example',
      EXPO_PUBLIC_SECOND_SITE_ORIGIN: 'https://www.zorvan.example',
      EXPO_PUBLIC_STAGING_SITE_ORIGIN: 'https://staging.zorvan.example',
      // Without the link service's key its links stay with the browser.
      EXPO_PUBLIC_BRANCH_ROOT_URL: 'https://links.zorvan.example',
      // The other brands have no use for these.
      EXPO_PUBLIC_ROOK_CLIENT_UUID: 'dummy-rook',
      EXPO_PUBLIC_ROOK_PASSWORD: 'dummy-rook',
    },
    identifier: 'com.zorvan.app.staging',
    scheme: 'zorvan',
    hosts: ['zorvan.example', 'www.zorvan.example', 'staging.zorvan.example'],
    permissions: ['READ_SMS'],
    iosPermissions: ['HealthShare', 'HealthUpdate'],
    blocked: ['RECORD_AUDIO'],
  },
  {
    settings: { EXPO_PUBLIC_BRAND: 'RV' },
    identifier: 'com.ravelle.app.staging',
    scheme: 'ravelle',
    hosts: [],
    permissions: ['READ_SMS'],
    blocked: ['RECORD_AUDIO'],
  },
  {
    settings: {
      EXPO_PUBLIC_BRAND: 'YL',
      EXPO_PUBLIC_ENV: 'PRODUCTION',
      EXPO_PUBLIC_STAND_IN: 'http://localhost:4010',
      EXPO_PUBLIC_SITE_ORIGIN: 'https://yulani.example',
      EXPO_PUBLIC_SECOND_SITE_ORIGIN: 'https://www.yulani.example',
      // Whoever builds a release may have it set: the release knows nothing of it.
      EXPO_PUBLIC_STAGING_SITE_ORIGIN: 'https://staging.yulani.example',
      EXPO_PUBLIC_BRANCH_ROOT_URL: 'https://yulani.app.link',
      ...DUMMY_KEYS,
    },
    identifier: 'com.yulani.app',
    scheme: 'yulani',
    hosts: ['yulani.example', 'www.yulani.example', 'yulani.app.link', 'yulani-alternate.app.link'],
    permissions: [
      // The monitoring tells on what kind of network a request was slow.
      'ACCESS_NETWORK_STATE',
      // A video call, which goes on while the patient looks at something else.
      'FOREGROUND_SERVICE',
      'FOREGROUND_SERVICE_MEDIA_PLAYBACK',
      'FOREGROUND_SERVICE_MICROPHONE',
      'RECORD_AUDIO',
    ],
    iosPermissions: ['Microphone'],
    blocked: ['BLUETOOTH_CONNECT'],
  },
];

// The stores ask what each one is for, so a plugin that writes a new one in has to be noticed.
const ANDROID_PERMISSIONS = [
  'AD_ID',
  'INTERNET',
  'MODIFY_AUDIO_SETTINGS',
  'READ_CONTACTS',
  'READ_EXTERNAL_STORAGE',
  'VIBRATE',
  'WRITE_EXTERNAL_STORAGE',
];
/** Also taken out of what the libraries' own manifests add when the app is compiled. */
const BLOCKED_ON_ANDROID = [
  'READ_MEDIA_VISUAL_USER_SELECTED',
  'READ_PHONE_STATE',
  'SYSTEM_ALERT_WINDOW',
  'WRITE_CONTACTS',
];
const IOS_PERMISSIONS = ['Camera', 'Contacts', 'FaceID', 'PhotoLibrary', 'PhotoLibraryAdd', 'UserTracking'];
/** The computer with the stand-in back end. */
const STAGING_ON_IOS = ['LocalNetwork'];

/** What the pattern's group holds, at each place where it fits. */
const findAll = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([whole, found]) => found ?? whole);

function checkAndroid(folder: string, { identifier, scheme, hosts, permissions, blocked }: IBuild): void {
  const read = (file: string) => readFileSync(join(folder, 'android/app', file), 'utf8');
  deepEqual(findAll(read('build.gradle'), /applicationId '(.+)'/g), [identifier]);

  const manifest = read('src/main/AndroidManifest.xml');
  const filters = findAll(manifest, /<intent-filter.*?<\/intent-filter>/gs).filter((filter) =>
    ['action.VIEW', 'category.BROWSABLE', 'category.DEFAULT'].every((name) => filter.includes(name)),
  );
  ok(filters.join('').includes(`android:scheme="${scheme}"`), `No filter takes ${scheme}://`);
  const verified = filters.filter((filter) => /autoVerify="true".*scheme="https"/s.test(filter));
  deepEqual(findAll(verified.join(''), /android:host="(.+?)"/g), hosts);

  const entries = findAll(manifest, /<uses-permission .*?>/g);
  const named = (isBlocked: boolean) =>
    entries
      .filter((entry) => entry.includes('tools:node="remove"') === isBlocked)
      .flatMap((entry) => findAll(entry, /android:name="[\w.]*\.(\w+)"/g))
      .toSorted();
  deepEqual(named(false), [...ANDROID_PERMISSIONS, ...permissions].toSorted());
  deepEqual(named(true), [...BLOCKED_ON_ANDROID, ...blocked].toSorted());

  ok(read('src/main/res/mipmap-anydpi-v26/ic_launcher.xml').includes('<adaptive-icon'), 'There is no adaptive icon');
  ok(manifest.includes('@drawable/notification_icon'), 'Reminders have no icon');
  ok(manifest.includes('android:supportsRtl="false"'), 'A phone set to Arabic mirrors the app');
}

function checkIos(folder: string, { identifier, scheme, hosts, iosPermissions = [] }: IBuild): void {
  const read = (pattern: string) => {
    const [file] = globSync(pattern, { cwd: join(folder, 'ios') });
    ok(file, `There is no ios/${pattern}`);
    return readFileSync(join(folder, 'ios', file), 'utf8');
  };
  const project = read('*.xcodeproj/project.pbxproj');
  ok(project.includes('SOURCEMAP_FILE = '), 'The byte code keeps its debugging tables');
  const identifiers = findAll(project, /PRODUCT_BUNDLE_IDENTIFIER = "?([\w.]+)/g);
  deepEqual([...new Set(identifiers)], [identifier]);
  deepEqual(findAll(read('*/*.entitlements'), /applinks:([^<]+)/g), hosts);

  const info = read('*/Info.plist');
  ok(info.includes(`<string>${scheme}</string>`), `Nothing takes ${scheme}://`);
  const permissions = [
    ...IOS_PERMISSIONS,
    ...iosPermissions,
    ...(identifier.endsWith('.staging') ? STAGING_ON_IOS : []),
  ];
  deepEqual(findAll(info, /<key>NS(\w+)UsageDescription</g).toSorted(), permissions.toSorted());
  deepEqual(findAll(info, />(Allow \$\(PRODUCT_NAME\).*)</g), [], 'A permission has no sentence of ours');

  ok(read('*/Images.xcassets/AppIcon.appiconset/Contents.json').includes('.png'), 'There is no icon');
  ok(read('*/Images.xcassets/SplashScreenLogo.imageset/Contents.json').includes('.png'), 'There is no splash picture');
}

/** In a copy, since making the projects may rewrite package.json. */
async function makeProjects({ settings }: IBuild): Promise<string> {
  const folder = temporaryFolder();
  for (const part of ['app.config.ts', 'package.json', 'assets', 'scripts/kits', 'src/config', 'src/platform']) {
    cpSync(part, join(folder, part), { recursive: true });
  }
  writeDummyFiles(folder);
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
  // Expo leaves an unpacked template there.
  const places = { TMPDIR: temporaryFolder() };
  const { isOk, output } = await run('expo', ['prebuild', folder, '--no-install'], { ...settings, ...places });
  ok(isOk, output);
  return folder;
}

/** What a library expects beside it is linked only when it stands in package.json. */
function checkPeers(): void {
  const read = (folder: string) => JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8')) as IPackage;
  const { dependencies = {} } = read('.');
  const missing = Object.keys(dependencies).flatMap((name) => {
    const { peerDependencies = {}, peerDependenciesMeta = {} } = read(join('node_modules', name));
    return Object.keys(peerDependencies)
      .filter((peer) => /^(expo|react-native)-/.test(peer) && !peerDependenciesMeta[peer]?.optional)
      .filter((peer) => !dependencies[peer])
      .map((peer) => `${name} asks for ${peer}`);
  });
  deepEqual(missing, []);
}

/** Makes the Android and iOS projects and reads what a phone will be told of the app. */
export async function checkNativeProjects(): Promise<Outcome> {
  checkPeers();
  const outcomes = await Promise.all(
    BUILDS.map(async (build) => {
      try {
        const folder = await makeProjects(build);
        checkAndroid(folder, build);
        checkIos(folder, build);
        await checkKitsInProjects(folder, build.settings);
        return [];
      } catch (error) {
        return [`${build.identifier}: ${(error as Error).message}`];
      }
    }),
  );
  const failures = outcomes.flat();
  return { passed: BUILDS.length - failures.length, failed: failures.length, report: failures.join('\n\n') };
}
