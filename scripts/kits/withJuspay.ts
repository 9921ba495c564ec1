/*
 * Writes the merchant id and the hooks of the payment gateway's kit into the generated native
 * projects. The id is checked first, then goes to both phones: as a Gradle property on Android,
 * and as a text file beside the Podfile on iOS. The callbacks run when Expo makes the projects,
 * not when the plugin is called.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { type ConfigPlugin, withMainActivity, withPodfile, withProjectBuildGradle } from 'expo/config-plugins';

import { addBelow, rewrite } from './rewrite.ts';

const REPOSITORY = "    maven { url 'https://maven.juspay.in/jp-build-packages/hyper-sdk/' }";

/** The gateway asks for the right to read a bank's message, and has to hear the answer. */
const PERMISSION_RESULTS = `  override fun onRequestPermissionsResult(requestCode: Int, permissions: Array<String>, grantResults: IntArray) {
    if (requestCode in HyperSdkReactModule.getPermissionRequestCodes()) {
      HyperSdkReactModule.onRequestPermissionsResult(requestCode, permissions, grantResults)
    } else {
      super.onRequestPermissionsResult(requestCode, permissions, grantResults)
    }
  }
`;

/** Fetches the merchant's own screens. "false" keeps those that it has. */
const FETCH_ASSETS = `    hyper_assets = File.join(__dir__, 'Pods/HyperSDK/Fuse.rb')
    system('ruby', hyper_assets, 'false') if File.exist?(hyper_assets)`;

/** The payment gateway's kit brings no plugin. */
const withJuspay: ConfigPlugin<{ clientId: string }> = (config, { clientId }) => {
  // The id is pasted unescaped between Groovy quotes, where a quote or a line break would end the
  // string early. An empty id fails too.
  if (!/^[\w.-]+$/.test(clientId)) throw new Error("The payment gateway's merchant id is a single word.");

  config = withProjectBuildGradle(config, (mod) => {
    // Starting from allprojects passes over the buildscript block, whose repositories serve only
    // the build's own plugins.
    const withRepository = addBelow(
      mod.modResults.contents,
      /allprojects \{\s+repositories \{[^}]*?mavenCentral\(\)/,
      REPOSITORY,
    );
    // The optional group takes in the line of an earlier run: with 'one' already there, a run for
    // 'two' replaces that line instead of adding a second.
    mod.modResults.contents = rewrite(
      withRepository,
      /^buildscript \{(\n {2}ext\.clientId = .*)?/m,
      `buildscript {\n  ext.clientId = '${clientId}'`,
    );
    return mod;
  });
  config = withMainActivity(config, (mod) => {
    // "in" is a word of Kotlin.
    const line = 'import `in`.juspay.hypersdkreact.HyperSdkReactModule';
    const withImport = addBelow(mod.modResults.contents, /^import android\.os\.Bundle$/m, line);
    mod.modResults.contents = addBelow(withImport, /^class MainActivity .*\{/m, PERMISSION_RESULTS);
    return mod;
  });
  return withPodfile(config, (mod) => {
    writeFileSync(join(mod.modRequest.platformProjectRoot, 'MerchantConfig.txt'), `clientId = ${clientId}\n`);
    // Inside post_install the pods are already downloaded, so the script can be found.
    mod.modResults.contents = addBelow(mod.modResults.contents, /^ {2}post_install do \|installer\|/m, FETCH_ASSETS);
    return mod;
  });
};

export default withJuspay;
