import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withInfoPlist } from 'expo/config-plugins';

/** Starts with a call. The kit brings it, and leaves it to the app to declare it. */
const SERVICE = {
  'android:name': 'com.CometChatCalls.CallNotificationService',
  'android:exported': 'false',
  'android:foregroundServiceType': 'mediaPlayback|microphone',
} as const;

const PERMISSIONS = ['FOREGROUND_SERVICE', 'FOREGROUND_SERVICE_MEDIA_PLAYBACK', 'FOREGROUND_SERVICE_MICROPHONE'];

/** Whoever looks at something else during a call goes on hearing the doctor, and is heard. */
const withVideoCalls: ConfigPlugin = (config) => {
  config = AndroidConfig.Permissions.withPermissions(
    config,
    PERMISSIONS.map((name) => `android.permission.${name}`),
  );
  // Only phones older than any that runs the app need it.
  config = AndroidConfig.Permissions.withBlockedPermissions(config, 'android.permission.BLUETOOTH_CONNECT');
  config = withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const others = (application.service ?? []).filter(({ $ }) => $['android:name'] !== SERVICE['android:name']);
    application.service = [...others, { $: SERVICE }];
    return mod;
  });
  return withInfoPlist(config, (mod) => {
    const modes = new Set(mod.modResults.UIBackgroundModes);
    mod.modResults.UIBackgroundModes = [...modes.add('audio')];
    return mod;
  });
};

export default withVideoCalls;
