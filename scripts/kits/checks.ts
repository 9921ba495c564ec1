/*
 * Proves that a kit is in a build when its settings are there, and out of it when they aren't, by
 * reading what was generated. The table of kits says what to expect. One check looks for telltale
 * text in the native projects and asks the linker for its packages; the other looks through the
 * source map of a phone's bundle. Both throw an assertion error at the first mismatch.
 */
import { deepEqual, ok } from 'node:assert/strict';
import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { run } from '../tools.ts';
import { KITS, kitsOf, packagesOf, type Phone } from './table.ts';

type Settings = Record<string, string>;

/** A key for every kit. No service knows them. */
export const DUMMY_KEYS: Settings = {
  ...Object.fromEntries(KITS.flatMap(({ name, settings }) => settings.map((setting) => [setting, `dummy-${name}`]))),
  EXPO_PUBLIC_FIREBASE_ANDROID_FILE: './google-services.json',
  EXPO_PUBLIC_FIREBASE_IOS_FILE: './GoogleService-Info.plist',
};

/**
 * The names have to match the two file settings in DUMMY_KEYS. The contents are bare but
 * well-formed JSON and property list.
 */
export function writeDummyFiles(folder: string): void {
  writeFileSync(join(folder, 'google-services.json'), '{}');
  writeFileSync(join(folder, 'GoogleService-Info.plist'), '<plist version="1.0"><dict/></plist>');
}

/** What a kit's plugins write: with its key, and never without. */
const TRACES: [kit: string, file: string, text: string][] = [
  ['firebase', 'android/app/build.gradle', 'com.google.gms.google-services'],
  ['firebase', 'android/app/build.gradle', 'com.google.firebase.crashlytics'],
  ['firebase', 'ios/*/AppDelegate.swift', 'FirebaseApp.configure()'],
  ['firebase', 'ios/*.xcodeproj/project.pbxproj', 'GoogleService-Info.plist'],
  ['firebase', 'ios/Podfile', '$RNFirebaseDisableSPM = true'],
  ['firebase', 'ios/Podfile.properties.json', '"ios.useFrameworks": "static"'],
  ['firebase', 'ios/Podfile.properties.json', 'RNFBMessaging'],
  // A free account can't sign for Apple's pushes.
  ['firebase', 'ios/*/*.entitlements', 'aps-environment'],
  ['clevertap', 'android/app/src/main/AndroidManifest.xml', 'wellbeing.push.PushService'],
  ['clevertap', 'android/app/src/main/java/*.kt', 'class PushService : ExpoFirebaseMessagingService'],
  ['clevertap', 'ios/*/Info.plist', 'dummy-clevertap'],
  ['branch', 'android/app/src/main/AndroidManifest.xml', 'dummy-branch'],
  ['branch', 'ios/*/Info.plist', 'dummy-branch'],
  ['branch', 'ios/*/branch.json', '"deferInitForPluginRuntime": true'],
  ['branch', 'ios/*.xcodeproj/project.pbxproj', 'branch.json in Resources'],
  ['facebook', 'android/app/src/main/res/values/strings.xml', 'facebook_client_token'],
  ['facebook', 'ios/*/Info.plist', 'FacebookClientToken'],
  ['newrelic', 'android/app/build.gradle', 'newrelic'],
  ['newrelic', 'android/app/proguard-rules.pro', 'com.newrelic.**'],
  ['juspay', 'android/build.gradle', 'maven.juspay.in'],
  ['juspay', 'android/build.gradle', "clientId = 'dummy-juspay'"],
  ['juspay', 'android/app/src/main/java/**/MainActivity.kt', 'HyperSdkReactModule.onRequestPermissionsResult'],
  ['juspay', 'ios/MerchantConfig.txt', 'clientId = dummy-juspay'],
  ['juspay', 'ios/Podfile', 'Fuse.rb'],
  ['cometchat', 'android/app/src/main/AndroidManifest.xml', 'com.CometChatCalls.CallNotificationService'],
  ['cometchat', 'ios/*/Info.plist', '<string>audio</string>'],
  ['rook', 'ios/*/*.entitlements', 'com.apple.developer.healthkit.background-delivery'],
  ['rook', 'ios/BareHeaders/RCTConvert.h', '<React/RCTConvert.h>'],
  ['rook', 'ios/Podfile', '/../BareHeaders'],
  ['sms', 'android/build.gradle', 'OtpVerify_compileSdkVersion = ext.compileSdkVersion'],
];

/** Where a project says what it leaves out of React Native's libraries, and out of Expo's modules. */
const LINKING = {
  android: {
    file: 'android/settings.gradle',
    libraries: /rnConfigCommand \+ \[(.*)\]/,
    modules: /\.exclude = \[(.*)\]/,
  },
  ios: { file: 'ios/Podfile', libraries: /'ios'\s+\] \+ \[(.*)\]/, modules: /use_expo_modules!\(exclude: \[(.*)\]/ },
};

/**
 * Joins the text of all files that fit the pattern. Where none fits the result is empty, so a
 * missing file counts as a missing trace.
 */
const readAll = (folder: string, pattern: string) =>
  globSync(pattern, { cwd: folder })
    .map((file) => readFileSync(join(folder, file), 'utf8'))
    .join('');

/** Asks the linker what Gradle and CocoaPods will ask it. */
async function linkedPackages(folder: string, phone: Phone): Promise<string[]> {
  const { file, libraries, modules } = LINKING[phone];
  // Takes the bracketed list apart at quotes, commas and blanks: `'a', 'b'` becomes a and b.
  // Without such a list nothing is excluded, and the linker then names packages that the
  // comparison doesn't expect.
  const wordsAt = (place: RegExp) => place.exec(readAll(folder, file))?.[1]?.match(/[^', ]+/g) ?? [];
  async function ask<Answer>(command: string, platform: string, options: string[]): Promise<Answer> {
    const words = [command, '--json', '--project-root', folder, '--platform', platform, ...options];
    const { isOk, output } = await run('expo-modules-autolinking', words);
    ok(isOk, output);
    // Other output may come before the answer. The first line that begins with a brace is parsed,
    // and only that line; without one, the whole output is.
    return JSON.parse(/^\{.*/m.exec(output)?.[0] ?? output) as Answer;
  }
  // React Native's libraries and Expo's modules are linked separately, so each list needs its own
  // question. They differ in how exclusions are passed, and the second calls iOS `apple`.
  const [ofReactNative, ofExpo] = await Promise.all([
    ask<{ dependencies: object }>('react-native-config', phone, wordsAt(libraries)),
    ask<{ modules: { packageName: string }[] }>(
      'resolve',
      phone === 'ios' ? 'apple' : phone,
      wordsAt(modules).flatMap((name) => ['--exclude', name]),
    ),
  ]);
  return [...Object.keys(ofReactNative.dependencies), ...ofExpo.modules.map(({ packageName }) => packageName)];
}

/** Each kit is in the native projects with its key, and absent without it. */
export async function checkKitsInProjects(folder: string, settings: Settings): Promise<void> {
  const kits = kitsOf(settings);
  for (const [kit, file, text] of TRACES) {
    // A kit can also be out because of its brand: with all of its keys but a brand other than ZV,
    // rook must leave no trace.
    const isKeyed = kits.some(({ name }) => name === kit);
    // One comparison serves both ways: it fails when text is lacking for a keyed kit, and when it
    // is there for another.
    ok(readAll(folder, file).includes(text) === isKeyed, `${file} ${isKeyed ? 'lacks' : 'holds'} ${text}`);
  }
  for (const phone of ['android', 'ios'] as const) {
    const linked = await linkedPackages(folder, phone);
    // The packages of both phones are looked for, so one meant for iOS alone is noticed when
    // Android links it. Going through the table keeps its order, which `deepEqual` needs, and
    // passes over packages that belong to no kit.
    const found = packagesOf(KITS).filter((name) => linked.includes(name));
    // The phone is the key so that a failure tells which one it was.
    deepEqual({ [phone]: found }, { [phone]: packagesOf(kits, phone) });
  }
}

interface ISourceMap {
  sources?: string[];
  sections?: { map: ISourceMap }[];
}

/**
 * A source map may be split into sections, each with a map of its own, so the paths are gathered
 * at every depth.
 */
const sourcesOf = ({ sources = [], sections = [] }: ISourceMap): string[] => [
  ...sources,
  ...sections.flatMap(({ map }) => sourcesOf(map)),
];

/** A phone's bundle holds the bindings of the kits that have their keys, and no code of the others. */
export function checkKitsInBundle(folder: string, phone: Phone, settings: Settings): void {
  // There has to be exactly one map for the phone: with none, or with several joined, the text
  // isn't valid JSON and parsing throws.
  const sources = sourcesOf(JSON.parse(readAll(folder, `_expo/static/js/${phone}/*.map`)) as ISourceMap);
  // Part of a path is enough, since a source may be listed with folders in front of it.
  const holds = (path: string) => sources.some((source) => source.includes(path));
  const kits = kitsOf(settings);
  for (const kit of KITS) {
    // For rook on iOS this finds files such as `thing.native.rook.ts` and `thing.ios.rook.ts`.
    // Windows returns backslashes, which the search with forward slashes would miss.
    const bindings = globSync(`src/platform/**/*.{native,${phone}}.${kit.name}.ts`).map((file) =>
      file.replaceAll('\\', '/'),
    );
    // `kitsOf` filters KITS and returns the same objects, so comparing by identity works.
    if (kits.includes(kit)) {
      for (const binding of bindings) ok(holds(binding), `The bundle for ${phone} lacks ${binding}`);
      continue;
    }
    // Packages for the other phone are included, and those that only the script uses, which the
    // linker can't reveal.
    const packages = [...packagesOf([kit]), ...(kit.scriptPackages ?? [])];
    // The slash at the end stops a package from matching a longer name that begins with its own.
    for (const path of [...bindings, ...packages.map((name) => `node_modules/${name}/`)]) {
      ok(!holds(path), `Without its key, the bundle for ${phone} holds ${path}`);
    }
  }
}
