import { type ConfigPlugin, withProjectBuildGradle } from 'expo/config-plugins';

import { addBelow } from './rewrite.ts';

/** Without a word it compiles against an older Android than the libraries that it uses. */
const withSms: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (mod) => {
    mod.modResults.contents = addBelow(
      mod.modResults.contents,
      /^apply plugin: "expo-root-project"$/m,
      'ext.OtpVerify_compileSdkVersion = ext.compileSdkVersion',
    );
    return mod;
  });

export default withSms;
