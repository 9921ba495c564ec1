import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** The app speaks English alone, which a phone set to Urdu or Arabic would mirror. An iPhone asks the app first. */
const withLeftToRight: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.$['android:supportsRtl'] = 'false';
    // A library that says otherwise would stop the build.
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    application.$['tools:replace'] = 'android:supportsRtl';
    return mod;
  });

export default withLeftToRight;
