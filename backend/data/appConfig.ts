/*
 * Builds the settings object that steers one brand's app: bottom tabs, update prompt, search bar,
 * WhatsApp texts, login patterns and feature switches. The brand picks its name and support number
 * from `BRANDS` and decides a few differences in the tabs, search words and address settings. The
 * origin goes in front of the pictures and legal pages, so they load from wherever this backend is
 * reached. Most values are fixed, and changing one here changes it for all brands.
 */
import type { Brand } from './brands.ts';
import { BRANDS } from './brands.ts';
import { cardProviderMapping } from './paying/cards.ts';

/**
 * The list holds the same six tabs for every brand. `HabitHome` and `SecondOpinion` have opposite
 * conditions, so exactly five are enabled: YL gets Doctors, the others get Coach. Enabling another
 * tab means disabling one to stay within the five that fit.
 */
interface BottomTab {
  /**
   * `initialRoute` below repeats the first tab's name, so the two have to change together.
   */
  name: string;
  label: string;
  /**
   * A tab that is off is still sent, with false here, and isn't left out of the list.
   */
  isEnable: boolean;
  /** Opens only for a logged-in customer. */
  checkLogin?: boolean;
  isSearchVisible?: boolean;
  nativeID: string;
  /**
   * Set on RV's Shop tab alone. Spreading `false` adds nothing, so for other brands the key is
   * absent altogether.
   */
  initialParams?: Record<string, unknown>;
  /** In place of the app's own drawing. */
  icons?: { active: string; inactive: string };
  /**
   * `iconConfig` is keyed by the names in `topIcons`; an icon without an entry there, such as
   * CART, is sent by name only.
   */
  header: { title: string; haveLogo?: boolean; topIcons?: string[]; iconConfig?: Record<string, object> };
}

/** What steers the app of a brand, as `origin` serves it. */
export function appConfig(brand: Brand, origin: string) {
  const { name, supportNumber } = BRANDS[brand];
  // Takes a path below the images folder without its ending, so 'icons/wallet' becomes
  // images/icons/wallet.svg under the origin.
  const picture = (file: string) => `${origin}/images/${file}.svg`;
  // One page serves as the Android and the iOS address, both for the update prompt and for app
  // ratings.
  const storePage = `https://store.example/${name.toLowerCase()}`;

  const tabs: BottomTab[] = [
    {
      name: 'Home',
      label: 'Home',
      isEnable: true,
      isSearchVisible: true,
      nativeID: 'tab-home',
      header: {
        title: 'Home',
        haveLogo: true,
        topIcons: ['SEARCH', 'DIGITAL_WALLET', 'PROFILE', 'CART'],
        iconConfig: {
          DIGITAL_WALLET: { name: 'WalletInternal', iconUrl: picture('icons/wallet'), isWalletPointShown: true },
        },
      },
    },
    {
      name: 'Shop',
      label: 'Shop',
      isEnable: true,
      nativeID: 'tab-shop',
      ...(brand === 'RV' && { initialParams: { shopUi: 'B' } }),
      header: { title: 'Shop', topIcons: ['SEARCH', 'CART'] },
    },
    {
      name: 'CommsHomePage',
      label: 'Consult',
      isEnable: true,
      nativeID: 'tab-consult',
      icons: { active: picture('consult-active'), inactive: picture('consult-inactive') },
      header: { title: 'Consult', topIcons: ['CART'] },
    },
    {
      name: 'HabitHome',
      label: 'Coach',
      // A phone shows five tabs at most, and Yulani keeps its fifth for the community.
      isEnable: brand !== 'YL',
      nativeID: 'tab-coach',
      icons: { active: picture('coach-active'), inactive: picture('coach-inactive') },
      header: { title: 'Coach', topIcons: ['CART'] },
    },
    {
      name: 'SecondOpinion',
      label: 'Doctors',
      isEnable: brand === 'YL',
      nativeID: 'tab-experts',
      icons: { active: picture('doctors-active'), inactive: picture('doctors-inactive') },
      header: { title: 'Doctors', topIcons: ['CART'] },
    },
    {
      name: 'MyProfile',
      label: 'Profile',
      isEnable: true,
      checkLogin: true,
      nativeID: 'tab-profile',
      icons: { active: picture('profile-active'), inactive: picture('profile-inactive') },
      header: { title: 'Profile' },
    },
  ];

  // `unAuthorizedRegex` is anchored at the start and not at the end: 'order' also covers
  // 'orders/12', but a path with a leading slash would not match. `String.raw` keeps the
  // backslashes of the mobile pattern, which wants ten digits beginning with 6 to 9, with or
  // without +91 in front. The dollar sign in `whatsAppMessage` is escaped so that the placeholder
  // itself goes out. The two timeouts come to 43200 and 3600.
  return {
    bottomTabs: { initialRoute: 'Home', iconSize: 24, tabs },
    screens: [],
    initialAppNav: {},
    forceUpdate: {
      shouldForceUpdate: false,
      playStoreUrl: storePage,
      iosStoreUrl: storePage,
      data: {
        title: 'We are better than ever!',
        description: `The current version of this ${name} app is no longer supported. Please update the app and keep up with your wellness!`,
        image: picture('update'),
        label: 'Update App',
      },
    },
    /* Seconds. */
    timeoutForAppBackgroundState: 12 * 60 * 60,
    timeoutForBackgroundState: 60 * 60,
    shouldFireAppActionsEvent: false,
    enableSecondOpinion: true,
    dlsColors: { categoryColors: {} },
    searchBarData: {
      prefixText: 'Search for',
      animationText: brand === 'YL' ? ['gummies', 'toothpaste'] : ['shampoo', 'serum'],
      animationTextTimelimit: 100,
      waitTime: 1000,
      bgColor: 'white',
      textColor: 'black',
    },
    iconActions: {},
    crossIcon: `${origin}/images/close.svg`,
    bottomIslandScreens: { Home: true },
    whatsApp: {
      mobileNumber: supportNumber,
      message: `[${brand} App] Hey! Need help with ${name}.`,
      errorTitle: 'WhatsApp not Installed',
      errorMessage: 'Make sure Whatsapp is installed on your device',
    },
    pdp: {
      whatsAppNumber: supportNumber,
      /* The app puts the product's name in. */
      whatsAppMessage: `[${brand} App] Hey! I would like to know about \${product_name}.`,
    },
    axiosConfig: { shouldBlockCallsUnderThreshold: false, countThreshold: 5, timeThreshold: 500 },
    /* What only customers get. */
    unAuthorizedRegex: '^(address/V2|growth/|order|user/content|wallet)',
    login: {
      mobileNumberPattern: String.raw`^(\+91)?(\+91 )?[6-9]\d{9}$`,
      numberWithCharactersPattern: '^[0-9]+$',
    },
    authConfig: {},
    isGetAppRoute: true,
    postLogoutAppNav: {},
    privacyInfoUrls: { termsOfService: `${origin}/terms-of-service`, privacyPolicy: `${origin}/privacy-policy` },
    productCardConfig: { isSolidBg: false, ctaColors: {}, resizeModeImage: 'cover', crossIcon: '' },
    emptyCartConfig: {},
    enableNewWallet: true,
    setAddressCallEnabled: brand === 'YL',
    goKwikAddressesConfig: {
      isEnabled: brand === 'ZV',
      goKwikAddressesIcon: {
        icon: picture('gokwik'),
        label: 'powered by Gokwik',
        description: 'We have fetched some of your previously saved addresses',
      },
    },
    thankyouPageGenericRedirection: { isEnabled: true, analyticsData: {} },
    newThankYouPage: { isEnabled: false, route: '', forLumo: false },
    cardProviderMapping: cardProviderMapping(origin),
    webviewFallback: { actionData: { path: 'Root' } },
    isTellephantChatEnabled: false,
    showInAppReviewModal: false,
    appRatingModalRedirection: { ANDROID: storePage, IOS: storePage },
  };
}
