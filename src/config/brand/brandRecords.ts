import { BUILD_SETTINGS } from '../buildSettings';
import { ORIGINS } from '../origins';

/** The settings of a brand in an environment. A service whose key is empty is off. */
export interface IBrandConfig {
  ENABLE_NETWORK_LOGGING: boolean;
  ENABLE_ERROR_LOGGING: boolean;

  /** Every endpoint's address begins with it; it ends in "/". */
  BASE_URL: string;
  BASE_URL_HOST: string;
  /** The same back end behind a content-delivery host, for launches that can't reach `BASE_URL`. */
  BASE_FALL_BACK_URL: string;
  /** Receives the reports of failed launches. */
  DEFAULT_REPORT_URL: string;
  /** The consultation package's back end; it ends in "/". */
  SO_CLIENT_DOMAIN: string;
  /** Origin of the pages that the app shows in a web view. */
  BASE_HABIT: string;
  /** The brand's public web site, where a payment returns to. */
  PAYMENT_END_URL: string;
  /** A link that begins with it comes from the link service. */
  BRANCH_ROOT_URL: string;

  ALGOLIA_APPLICATION_ID: string;
  ALGOLIA_SEARCH_API_KEY: string;
  /** Without it there is no product search. */
  ALGOLIA_SEARCH_INDEX: string;
  /** Index of the community's questions. */
  SO_SEARCH_INDEX: string;

  GOKWIK_ENVIRONMENT: 'production' | 'sandbox';
  GOKWIK_MERCHANT_ID: string;
  JUSPAY_ENVIRONMENT: 'prod' | 'sandbox';
  JUSPAY_MERCHANT_ID: string;
  JUSPAY_CLIENT_ID: string;
  /** Payment apps: application ids on Android, links of their own scheme on iOS. */
  CRED_PACKAGE: string;
  PHONEPE_PACKAGE: string;
  GOOGLEPAY_PACKAGE: string;
  PAYTM_PACKAGE: string;
  PHONEPE_IOS_PACKAGE: string;
  GOOGLEPAY_IOS_PACKAGE: string;
  PAYTM_IOS_PACKAGE: string;

  MIXPANEL_KEY: string;
  NEWRELIC_AGENT_TOKEN: { ANDROID?: string; IOS?: string; enabled?: boolean };
  ROOK: { environment?: 'production' | 'sandbox'; clientUUID?: string; password?: string; enableLogs?: boolean };
  COMETCHAT_APP_ID: string;
  COMETCHAT_APP_PROVIDER: string;
  /** Production only. */
  FB_APP_ID?: string;
  FB_APP_NAME?: string;
}

type OwnSettings = Pick<IBrandConfig, 'ALGOLIA_SEARCH_INDEX' | 'SO_SEARCH_INDEX'> & Partial<IBrandConfig>;

const SHARED = {
  ENABLE_NETWORK_LOGGING: false,

  BASE_URL: `${ORIGINS.api}/portal/`,
  BASE_URL_HOST: ORIGINS.api.replace(/^.*:\/\//, ''),
  BASE_FALL_BACK_URL: `${ORIGINS.cdn}/portal/`,
  DEFAULT_REPORT_URL: `${ORIGINS.report}/portal/utility/app-events/`,
  SO_CLIENT_DOMAIN: `${ORIGINS.api}/`,
  PAYMENT_END_URL: ORIGINS.site,
  BRANCH_ROOT_URL: ORIGINS.links,

  ALGOLIA_APPLICATION_ID: BUILD_SETTINGS.ALGOLIA_APPLICATION_ID,
  ALGOLIA_SEARCH_API_KEY: BUILD_SETTINGS.ALGOLIA_SEARCH_API_KEY,

  GOKWIK_MERCHANT_ID: BUILD_SETTINGS.GOKWIK_MERCHANT_ID,
  JUSPAY_ENVIRONMENT: 'prod',
  JUSPAY_MERCHANT_ID: BUILD_SETTINGS.JUSPAY_MERCHANT_ID,
  JUSPAY_CLIENT_ID: BUILD_SETTINGS.JUSPAY_MERCHANT_ID,
  PHONEPE_PACKAGE: 'com.phonepe.app',
  GOOGLEPAY_PACKAGE: 'com.google.android.apps.nbu.paisa.user',
  PAYTM_PACKAGE: 'net.one97.paytm',
  PHONEPE_IOS_PACKAGE: 'phonepe://pay',
  GOOGLEPAY_IOS_PACKAGE: 'tez://upi/pay',
  PAYTM_IOS_PACKAGE: 'paytmmp://upi/pay',

  MIXPANEL_KEY: BUILD_SETTINGS.MIXPANEL_KEY,
  COMETCHAT_APP_ID: BUILD_SETTINGS.COMETCHAT_APP_ID,
} as const;

const NEWRELIC_TOKENS = { ANDROID: BUILD_SETTINGS.NEWRELIC_ANDROID_TOKEN, IOS: BUILD_SETTINGS.NEWRELIC_IOS_TOKEN };
const ROOK_CLIENT = { clientUUID: BUILD_SETTINGS.ROOK_CLIENT_UUID, password: BUILD_SETTINGS.ROOK_PASSWORD };

const productionConfig = (name: string, own: OwnSettings): IBrandConfig => ({
  ...SHARED,
  ENABLE_ERROR_LOGGING: false,
  BASE_HABIT: ORIGINS.site,
  GOKWIK_ENVIRONMENT: 'production',
  CRED_PACKAGE: 'com.dreamplug.androidapp',
  NEWRELIC_AGENT_TOKEN: { ...NEWRELIC_TOKENS, enabled: true },
  ROOK: { ...ROOK_CLIENT, environment: 'production', enableLogs: false },
  COMETCHAT_APP_PROVIDER: `${name.toLowerCase()}-prod-provider`,
  FB_APP_ID: BUILD_SETTINGS.FB_APP_ID,
  FB_APP_NAME: name,
  ...own,
});

const stagingConfig = (name: string, own: OwnSettings): IBrandConfig => ({
  ...SHARED,
  ENABLE_ERROR_LOGGING: true,
  BASE_HABIT: ORIGINS.stagingSite,
  GOKWIK_ENVIRONMENT: 'sandbox',
  CRED_PACKAGE: 'com.dreamplug.androidapp.dev',
  NEWRELIC_AGENT_TOKEN: NEWRELIC_TOKENS,
  ROOK: { ...ROOK_CLIENT, environment: 'sandbox', enableLogs: true },
  COMETCHAT_APP_PROVIDER: `${name.toLowerCase()}-provider`,
  ...own,
});

export function getZVConfig(environment?: string): IBrandConfig {
  const indexes = { ALGOLIA_SEARCH_INDEX: 'zorvan_products_prod', SO_SEARCH_INDEX: 'ZV SO Questions Index' };
  return environment === 'STAGING'
    ? stagingConfig('Zorvan', { ...indexes, JUSPAY_ENVIRONMENT: 'sandbox' })
    : productionConfig('Zorvan', indexes);
}

export function getYLConfig(environment?: string): IBrandConfig {
  const SO_SEARCH_INDEX = 'YL SO questions index';
  return environment === 'STAGING'
    ? stagingConfig('Yulani', { SO_SEARCH_INDEX, ALGOLIA_SEARCH_INDEX: 'yulani_products' })
    : productionConfig('Yulani', { SO_SEARCH_INDEX, ALGOLIA_SEARCH_INDEX: 'yulani_products_prod' });
}

export function getRVConfig(environment?: string): IBrandConfig {
  const SO_SEARCH_INDEX = 'RV SO Questions Index';
  return environment === 'STAGING'
    ? stagingConfig('Ravelle', { SO_SEARCH_INDEX, ALGOLIA_SEARCH_INDEX: 'ravelle_products' })
    : productionConfig('Ravelle', { SO_SEARCH_INDEX, ALGOLIA_SEARCH_INDEX: 'ravelle_products_prod' });
}
