/*
 * Writes the names of unwanted packages into the Gradle settings for Android and into the Podfile
 * for iOS, each from its own list. Both patterns also fit text that was already changed, so
 * another run replaces the lists instead of piling them up.
 */
import { type ConfigPlugin, withPodfile, withSettingsGradle } from 'expo/config-plugins';

import { rewrite } from './rewrite.ts';
import type { Phone } from './table.ts';

/** Reads the same in Groovy and in Ruby. */
const listOf = (words: string[]) => `[${words.map((word) => `'${word}'`).join(', ')}]`;
/**
 * For 'a' and 'b' this gives ['--exclude', 'a', 'b']. Without packages it gives [], which adds
 * nothing to the command, where a lone flag would lack its value.
 */
const optionFor = (packages: string[]) => listOf(packages.length > 0 ? ['--exclude', ...packages] : []);

function inGradle(text: string, packages: string[]): string {
  const withoutLibraries = rewrite(text, /(expoAutolinking\.rnConfigCommand).*\)/, `$1 + ${optionFor(packages)})`);
  // The optional first line is the exclusion of an earlier run, and the new one again lands above
  // the call.
  return rewrite(
    withoutLibraries,
    /^(?:expoAutolinking\.exclude = .*\n)?(expoAutolinking\.useExpoModules\(\))/m,
    `expoAutolinking.exclude = ${listOf(packages)}\n$1`,
  );
}

function inPodfile(text: string, packages: string[]): string {
  const withoutLibraries = rewrite(text, /('--platform',\s+'ios'\s+\]).*/, `$1 + ${optionFor(packages)}`);
  return rewrite(withoutLibraries, /use_expo_modules!.*/, `use_expo_modules!(exclude: ${listOf(packages)})`);
}

/** Keeps installed packages out of the app. React Native's libraries and Expo's modules are linked apart, so both are told. */
const withoutPackages: ConfigPlugin<Record<Phone, string[]>> = (config, { android, ios }) => {
  config = withSettingsGradle(config, (mod) => {
    mod.modResults.contents = inGradle(mod.modResults.contents, android);
    return mod;
  });
  return withPodfile(config, (mod) => {
    mod.modResults.contents = inPodfile(mod.modResults.contents, ios);
    return mod;
  });
};

export default withoutPackages;
