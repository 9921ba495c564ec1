import { uniq } from 'es-toolkit';
import { Platform } from 'react-native';

import { BUILD_SETTINGS } from './buildSettings';

const standIn =
  BUILD_SETTINGS.STAND_IN || (Platform.OS === 'web' ? globalThis.location.origin : 'http://localhost:4010');

function stagingSite(): string {
  const { STAGING_SITE_ORIGIN: origin, STAGING_SITE_USER: user, STAGING_SITE_PASSWORD: password } = BUILD_SETTINGS;
  return user ? origin.replace('://', `://${encodeURIComponent(user)}:${encodeURIComponent(password)}@`) : origin;
}

/** Where the app's own servers are. The stand-in back end takes the place of each that the build wasn't told. */
export const ORIGINS = {
  api: BUILD_SETTINGS.API_ORIGIN || standIn,
  cdn: BUILD_SETTINGS.CDN_ORIGIN || `${standIn}/cdn`,
  report: BUILD_SETTINGS.REPORT_ORIGIN || standIn,
  site: BUILD_SETTINGS.SITE_ORIGIN || standIn,
  blog: BUILD_SETTINGS.BLOG_ORIGIN || BUILD_SETTINGS.SITE_ORIGIN || standIn,
  stagingSite: stagingSite() || standIn,
  links: BUILD_SETTINGS.BRANCH_ROOT_URL || `${standIn}/l`,
};

const { ALGOLIA_APPLICATION_ID, ALGOLIA_SEARCH_API_KEY } = BUILD_SETTINGS;

/** Where searches go: to the service in a build that has its keys, else to the stand-in. */
export const searchOriginOf = (applicationId: string): string =>
  ALGOLIA_APPLICATION_ID && ALGOLIA_SEARCH_API_KEY
    ? `https://${applicationId}-dsn.algolia.net`
    : `${standIn}/portal/search`;

/** That of the shop's own application. */
export const SEARCH_ORIGIN = searchOriginOf(ALGOLIA_APPLICATION_ID);

/** The payment gateway's public host. It is asked by plain requests, without the customer's login. */
export const GATEWAY_ORIGIN = BUILD_SETTINGS.JUSPAY_ORIGIN || `${standIn}/portal/gateway`;

/** Where the stand-in plays the health-data service. */
export const HEALTH_STAND_IN = `${standIn}/portal/health-service`;

/** What the addresses of the brand's web site begin with. Each ends in "/", so that no longer host name fits. */
export const WEB_PREFIXES: readonly string[] = uniq([
  ORIGINS.site,
  BUILD_SETTINGS.SECOND_SITE_ORIGIN || ORIGINS.site,
  BUILD_SETTINGS.STAGING_SITE_ORIGIN || ORIGINS.site,
]).map((origin) => `${origin}/`);

type Picture =
  | 'close'
  | 'close-red'
  | 'logo'
  | 'search-cart'
  | 'trending'
  | 'update'
  | 'warning'
  | 'back-arrow'
  | 'page-error'
  | 'empty-cart'
  | 'gokwik'
  | 'sample-product'
  | 'doctor'
  | 'doctor-cut-out'
  | 'login'
  | 'habit-banner'
  | 'truck'
  | 'no-addresses'
  | 'chevron'
  | 'card'
  | 'magnifier'
  | 'more'
  | 'star'
  | 'cred-logo'
  | 'cred-badge'
  | 'cred-waiting'
  | 'up-arrow'
  | `example-${'crown' | 'hair-line' | 'face' | 'acne' | 'beard' | 'chin'}`
  | 'shield';

/** Address of a picture that the app asks for without being told by the back end. */
export const imageUrl = (name: Picture): string => `${BUILD_SETTINGS.IMAGE_ORIGIN || standIn}/images/${name}.svg`;

/** The same for an animation. */
export const animationUrl = (name: string): string =>
  `${BUILD_SETTINGS.IMAGE_ORIGIN || standIn}/lottie-files/${name}.json`;

/** The same for any other file of the media host. */
export const mediaUrl = (path: string): string => `${BUILD_SETTINGS.IMAGE_ORIGIN || standIn}/media/${path}`;

type Icon = 'arrived' | 'dot' | 'edit' | 'prescription' | 'close' | 'tag' | 'gift' | 'wallet' | 'next' | 'no-next';

/** The same for a small round icon. */
export const iconUrl = (name: Icon): string => `${BUILD_SETTINGS.IMAGE_ORIGIN || standIn}/images/icons/${name}.svg`;
