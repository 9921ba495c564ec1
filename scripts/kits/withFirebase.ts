import { type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';

import { addBelow } from './rewrite.ts';

/** Names the services files, and starts Firebase on iOS: its own plugin finds no place for that, and only warns. */
const withFirebase: ConfigPlugin<{ androidFile: string; iosFile: string }> = (config, { androidFile, iosFile }) => {
  config.android = { ...config.android, googleServicesFile: androidFile };
  config.ios = { ...config.ios, googleServicesFile: iosFile };
  return withAppDelegate(config, (mod) => {
    const withImport = addBelow(mod.modResults.contents, /^import React$/m, 'import FirebaseCore');
    mod.modResults.contents = addBelow(
      withImport,
      /didFinishLaunchingWithOptions launchOptions[^{]*\{/,
      '    FirebaseApp.configure()',
    );
    return mod;
  });
};

export default withFirebase;
