/**
 * Whether a release needs the setting, or only that of one brand. Node loads this file by itself, so it imports nothing
 * of the app.
 */
const IS_NEEDED: Record<keyof BuildSettings, boolean | 'ZV'> = {
  EXPO_PUBLIC_BRAND: true,
  EXPO_PUBLIC_ENV: true,
  EXPO_PUBLIC_STAND_IN: false,
  EXPO_PUBLIC_GALLERY: false,
  EXPO_PUBLIC_KEEP_CONSOLE: false,
  EXPO_PUBLIC_API_ORIGIN: true,
  EXPO_PUBLIC_CDN_ORIGIN: true,
  EXPO_PUBLIC_REPORT_ORIGIN: true,
  EXPO_PUBLIC_IMAGE_ORIGIN: true,
  EXPO_PUBLIC_SITE_ORIGIN: true,
  EXPO_PUBLIC_SECOND_SITE_ORIGIN: true,
  EXPO_PUBLIC_BLOG_ORIGIN: false,
  EXPO_PUBLIC_STAGING_SITE_ORIGIN: false,
  EXPO_PUBLIC_STAGING_SITE_USER: false,
  EXPO_PUBLIC_STAGING_SITE_PASSWORD: false,
  EXPO_PUBLIC_BRANCH_ROOT_URL: true,
  EXPO_PUBLIC_SUPPORT_NUMBER: true,
  EXPO_PUBLIC_SUPPORT_MAIL: true,
  EXPO_PUBLIC_APP_STORE_ID: true,
  EXPO_PUBLIC_ALGOLIA_APPLICATION_ID: true,
  EXPO_PUBLIC_ALGOLIA_SEARCH_API_KEY: true,
  EXPO_PUBLIC_GOKWIK_MERCHANT_ID: false,
  EXPO_PUBLIC_JUSPAY_MERCHANT_ID: true,
  EXPO_PUBLIC_JUSPAY_ORIGIN: true,
  EXPO_PUBLIC_MIXPANEL_KEY: true,
  EXPO_PUBLIC_NEWRELIC_ANDROID_TOKEN: true,
  EXPO_PUBLIC_NEWRELIC_IOS_TOKEN: true,
  EXPO_PUBLIC_ROOK_CLIENT_UUID: 'ZV',
  EXPO_PUBLIC_ROOK_PASSWORD: 'ZV',
  EXPO_PUBLIC_COMETCHAT_APP_ID: true,
  EXPO_PUBLIC_FB_APP_ID: true,
  EXPO_PUBLIC_FB_CLIENT_TOKEN: true,
  EXPO_PUBLIC_FIREBASE_ANDROID_FILE: true,
  EXPO_PUBLIC_FIREBASE_IOS_FILE: true,
  EXPO_PUBLIC_CLEVERTAP_ACCOUNT_ID: true,
  EXPO_PUBLIC_CLEVERTAP_TOKEN: true,
  EXPO_PUBLIC_CLEVERTAP_REGION: false,
  EXPO_PUBLIC_BRANCH_KEY: true,
};

/** What a release still lacks, by name. Other builds may leave services off and talk to the stand-in back end. */
export function missingSettings(settings: BuildSettings = process.env): string[] {
  if (settings.EXPO_PUBLIC_ENV !== 'PRODUCTION') return [];
  const needed = [true, settings.EXPO_PUBLIC_BRAND];
  return (Object.keys(IS_NEEDED) as (keyof BuildSettings)[]).filter(
    (name) => needed.includes(IS_NEEDED[name]) && !settings[name],
  );
}
