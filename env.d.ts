/**
 * Build settings. The bundler writes their values in, so each is read in full: process.env.EXPO_PUBLIC_BRAND.
 * A build is for one brand and one environment, and these are that pair's values. Without its addresses the app talks to
 * the stand-in back end, and a service without its key is off.
 */
interface BuildSettings {
  /** "ZV", "RV" or "YL". */
  EXPO_PUBLIC_BRAND?: string;
  /** "PRODUCTION" or "STAGING". */
  EXPO_PUBLIC_ENV?: string;
  /** Origin of the stand-in back end. Without it: the page's own in a browser, http://localhost:4010 on a phone. */
  EXPO_PUBLIC_STAND_IN?: string;

  /** "1" adds the gallery of the component library, at the link "/gallery". */
  EXPO_PUBLIC_GALLERY?: string;
  /** "1" leaves the console as it is. Without it the app writes nothing there. */
  EXPO_PUBLIC_KEEP_CONSOLE?: string;

  // Hosts. Each is an origin, such as "https://api.example.com".
  /** The back end. */
  EXPO_PUBLIC_API_ORIGIN?: string;
  /** The content-delivery host in front of it, asked when it doesn't answer a launch. */
  EXPO_PUBLIC_CDN_ORIGIN?: string;
  /** Takes the reports of failed launches; one for all brands. */
  EXPO_PUBLIC_REPORT_ORIGIN?: string;
  /** Serves the pictures that the app knows by itself. */
  EXPO_PUBLIC_IMAGE_ORIGIN?: string;
  /** The brand's public web site, in either environment. */
  EXPO_PUBLIC_SITE_ORIGIN?: string;
  /** The same site's second address, with or without "www.". Links to it lead into the app too. */
  EXPO_PUBLIC_SECOND_SITE_ORIGIN?: string;
  /** The site that has the blog. Without it: the brand's own. */
  EXPO_PUBLIC_BLOG_ORIGIN?: string;
  /** The staging web site, with the name and password that open it. Staging builds only. */
  EXPO_PUBLIC_STAGING_SITE_ORIGIN?: string;
  EXPO_PUBLIC_STAGING_SITE_USER?: string;
  EXPO_PUBLIC_STAGING_SITE_PASSWORD?: string;

  /** What the brand's links at the link service (Branch) begin with, such as "https://brand.example.link". */
  EXPO_PUBLIC_BRANCH_ROOT_URL?: string;
  /** The support's number on WhatsApp: ten digits, without country code. */
  EXPO_PUBLIC_SUPPORT_NUMBER?: string;
  /** The support's mail address. */
  EXPO_PUBLIC_SUPPORT_MAIL?: string;
  /** The number by which the App Store knows the app. */
  EXPO_PUBLIC_APP_STORE_ID?: string;

  /** Product search (Algolia): application id and search-only key. */
  EXPO_PUBLIC_ALGOLIA_APPLICATION_ID?: string;
  EXPO_PUBLIC_ALGOLIA_SEARCH_API_KEY?: string;
  /** Checkout service (GoKwik). It has no kit. */
  EXPO_PUBLIC_GOKWIK_MERCHANT_ID?: string;
  /** Payment gateway (Juspay): merchant id and client id at once. */
  EXPO_PUBLIC_JUSPAY_MERCHANT_ID?: string;
  /** Its public host, which tells of card ranges and banks. */
  EXPO_PUBLIC_JUSPAY_ORIGIN?: string;
  /** Product analytics (Mixpanel): project token. */
  EXPO_PUBLIC_MIXPANEL_KEY?: string;
  /** Performance monitoring (New Relic): an application token for each platform. */
  EXPO_PUBLIC_NEWRELIC_ANDROID_TOKEN?: string;
  EXPO_PUBLIC_NEWRELIC_IOS_TOKEN?: string;
  /** Health data (Rook), for Zorvan on iPhones: no other build takes its kit. */
  EXPO_PUBLIC_ROOK_CLIENT_UUID?: string;
  EXPO_PUBLIC_ROOK_PASSWORD?: string;
  /** Chat and video calls (CometChat). */
  EXPO_PUBLIC_COMETCHAT_APP_ID?: string;
  /** Social network's SDK (Facebook). Production builds only. */
  EXPO_PUBLIC_FB_APP_ID?: string;
  EXPO_PUBLIC_FB_CLIENT_TOKEN?: string;
  /** Analytics, crash reports and push tokens (Firebase): where google-services.json and GoogleService-Info.plist lie. */
  EXPO_PUBLIC_FIREBASE_ANDROID_FILE?: string;
  EXPO_PUBLIC_FIREBASE_IOS_FILE?: string;
  /** Engagement service (CleverTap). */
  EXPO_PUBLIC_CLEVERTAP_ACCOUNT_ID?: string;
  EXPO_PUBLIC_CLEVERTAP_TOKEN?: string;
  /** Such as "in1". An account in the service's default region has none. */
  EXPO_PUBLIC_CLEVERTAP_REGION?: string;
  /** Link service (Branch). With it, links to the host of its root address open the app. */
  EXPO_PUBLIC_BRANCH_KEY?: string;
}

declare const process: { env: BuildSettings };
