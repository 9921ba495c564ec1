/** A release carries nothing of the staging site, whatever the machine that builds it has set. */
const isRelease = process.env.EXPO_PUBLIC_ENV === 'PRODUCTION';

/** What this build was told. Every reading of a setting of a service by the running app stands here. */
export const BUILD_SETTINGS = {
  STAND_IN: process.env.EXPO_PUBLIC_STAND_IN ?? '',

  API_ORIGIN: process.env.EXPO_PUBLIC_API_ORIGIN ?? '',
  CDN_ORIGIN: process.env.EXPO_PUBLIC_CDN_ORIGIN ?? '',
  REPORT_ORIGIN: process.env.EXPO_PUBLIC_REPORT_ORIGIN ?? '',
  IMAGE_ORIGIN: process.env.EXPO_PUBLIC_IMAGE_ORIGIN ?? '',
  SITE_ORIGIN: process.env.EXPO_PUBLIC_SITE_ORIGIN ?? '',
  SECOND_SITE_ORIGIN: process.env.EXPO_PUBLIC_SECOND_SITE_ORIGIN ?? '',
  BLOG_ORIGIN: process.env.EXPO_PUBLIC_BLOG_ORIGIN ?? '',
  STAGING_SITE_ORIGIN: isRelease ? '' : (process.env.EXPO_PUBLIC_STAGING_SITE_ORIGIN ?? ''),
  STAGING_SITE_USER: isRelease ? '' : (process.env.EXPO_PUBLIC_STAGING_SITE_USER ?? ''),
  STAGING_SITE_PASSWORD: isRelease ? '' : (process.env.EXPO_PUBLIC_STAGING_SITE_PASSWORD ?? ''),

  BRANCH_ROOT_URL: process.env.EXPO_PUBLIC_BRANCH_ROOT_URL ?? '',
  SUPPORT_NUMBER: process.env.EXPO_PUBLIC_SUPPORT_NUMBER ?? '',
  SUPPORT_MAIL: process.env.EXPO_PUBLIC_SUPPORT_MAIL ?? '',
  APP_STORE_ID: process.env.EXPO_PUBLIC_APP_STORE_ID ?? '',

  ALGOLIA_APPLICATION_ID: process.env.EXPO_PUBLIC_ALGOLIA_APPLICATION_ID ?? '',
  ALGOLIA_SEARCH_API_KEY: process.env.EXPO_PUBLIC_ALGOLIA_SEARCH_API_KEY ?? '',
  GOKWIK_MERCHANT_ID: process.env.EXPO_PUBLIC_GOKWIK_MERCHANT_ID ?? '',
  JUSPAY_MERCHANT_ID: process.env.EXPO_PUBLIC_JUSPAY_MERCHANT_ID ?? '',
  JUSPAY_ORIGIN: process.env.EXPO_PUBLIC_JUSPAY_ORIGIN ?? '',
  MIXPANEL_KEY: process.env.EXPO_PUBLIC_MIXPANEL_KEY ?? '',
  NEWRELIC_ANDROID_TOKEN: process.env.EXPO_PUBLIC_NEWRELIC_ANDROID_TOKEN ?? '',
  NEWRELIC_IOS_TOKEN: process.env.EXPO_PUBLIC_NEWRELIC_IOS_TOKEN ?? '',
  ROOK_CLIENT_UUID: process.env.EXPO_PUBLIC_ROOK_CLIENT_UUID ?? '',
  ROOK_PASSWORD: process.env.EXPO_PUBLIC_ROOK_PASSWORD ?? '',
  COMETCHAT_APP_ID: process.env.EXPO_PUBLIC_COMETCHAT_APP_ID ?? '',
  FB_APP_ID: process.env.EXPO_PUBLIC_FB_APP_ID ?? '',
};
