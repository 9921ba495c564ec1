import { copyFileSync } from 'node:fs';
import { join } from 'node:path';

import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const CLEVERTAP_SERVICE = 'com.clevertap.android.sdk.pushnotification.fcm.FcmMessageListenerService';

/** Puts a service of ours in the place of CleverTap's, which would keep a doctor's message to itself. */
const withSharedPushes: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { projectRoot, platformProjectRoot } = mod.modRequest;
    const { service: services = [] } = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const service = services.find(({ $ }) => $['android:name'] === CLEVERTAP_SERVICE);
    // Without Firebase there is none.
    if (!service) return mod;
    service.$ = { 'android:name': 'wellbeing.push.PushService', 'android:exported': 'false' };
    copyFileSync(
      join(projectRoot, 'scripts/kits/PushService.kt'),
      join(platformProjectRoot, 'app/src/main/java/PushService.kt'),
    );
    return mod;
  });

export default withSharedPushes;
