/** An action that the back end describes, as tabs and icons carry it. */
interface IServerAction {
  actionName: string;
  params?: Record<string, unknown>;
}

/** What the shared top bar shows on a screen. */
interface IScreenHeader {
  title?: string;
  /** Icon keys, such as "CART" or "PROFILE". */
  topIcons?: string[];
  haveLogo?: boolean;
  haveBackIcon?: boolean;
  newBackIcon?: boolean;
  backgroundImage?: string;
  iconConfig?: Record<string, Record<string, unknown>>;
}

/** A screen of the root stack. */
export interface IScreenConfig {
  /** Route name. */
  name: string;
  /** Only an explicit "no" hides the screen. */
  isEnable?: boolean;
  header?: IScreenHeader;
  otherOptions?: Record<string, unknown>;
}

/** A tab of the bottom bar. */
export interface IBottomTab {
  /** Route name. */
  name: string;
  /** Only an explicit "yes" shows the tab. */
  isEnable?: boolean;
  label?: string;
  icons?: { active?: string; inactive?: string; isLottie?: boolean };
  nativeID?: string;
  initialParams?: Record<string, unknown>;
  /** The tab opens only for a logged-in customer. */
  checkLogin?: boolean;
  /** The tab has no button, but can be opened. */
  hideIcon?: boolean;
  isSearchVisible?: boolean;
  header?: IScreenHeader;
  otherOptions?: Record<string, unknown>;
}

export interface IBottomTabConfig {
  initialRoute?: string;
  iconSize?: number;
  tabs?: IBottomTab[];
}

/** What a screen of the login says, and what it accepts. */
export interface IAuthScreen {
  title?: string;
  subtitle?: string;
  cta?: { label?: string };
  bannerImage?: string;
  placeholderTextColor?: string;
  numberWithCharactersPattern?: string;
  firstNameWithCharacterPattern?: string;
  lastNameWithCharacterPattern?: string;
}

export type IAuthTexts = Partial<Record<'login' | 'enterOtp' | 'enterDetails', IAuthScreen>>;

/**
 * What the back end settles at each launch, as it sends it. Any key may be missing, so readers have a default for each.
 * A feature adds the keys it reads under its own heading.
 */
export interface IAppConfig {
  // Start and updates
  /** Replaces keys of the brand configuration from the next start on. */
  appKeyConfig?: Record<string, unknown>;
  forceUpdate?: {
    shouldForceUpdate?: boolean;
    android?: { major: number; minor: number; patch: number };
    ios?: { major: number; minor: number };
    /** Its address goes before the store's. */
    data?: { title?: string; description?: string; label?: string; image?: string; url?: string };
    playStoreUrl?: string;
    iosStoreUrl?: string;
  };
  /** Seconds in the background after which the app starts anew. */
  timeoutForAppBackgroundState?: number;

  // Requests
  /** Stops a loop of equal requests. */
  axiosConfig?: { shouldBlockCallsUnderThreshold?: boolean; countThreshold?: number; timeThreshold?: number };
  /** Regular expression of the paths whose 401 answer logs the customer out. */
  unAuthorizedRegex?: string;

  // Look
  logo?: string;
  colors?: { categoryColors?: Record<string, Record<string, string>> };
  dlsColors?: { categoryColors?: Record<string, Record<string, string>> };
  /** Picture of the button that closes a sheet. */
  crossIcon?: string;
  /** Route names of the screens above whose tabs something may float. */
  bottomIslandScreens?: Record<string, boolean>;
  pageError?: { title?: string; subtitle?: string; ctaLabel?: string; image?: string };

  // Navigation
  initialAppNav?: {
    screen?: string;
    nestedScreen?: string;
    flowId?: string;
    enforceOnboarding?: boolean;
    [parameter: string]: unknown;
  };
  screens?: IScreenConfig[];
  bottomTabs?: IBottomTabConfig;
  searchBarData?: Record<string, unknown>;
  /** Replaces what an icon of the top bar does, by icon key. */
  iconActions?: Record<string, IServerAction>;
  /** Reports each app action to the analytics services. */
  shouldFireAppActionsEvent?: boolean;

  // Home
  /** Seconds in the background after which the home page is fetched anew. */
  timeoutForBackgroundState?: number;

  // Login and onboarding
  login?: { mobileNumberPattern?: string; numberWithCharactersPattern?: string };
  authConfig?: {
    defaultConfig?: IAuthTexts;
    /** For a login that a consultation asks for. */
    consult?: IAuthTexts;
    /** A phone number goes off as soon as it is valid. */
    autoSubmitPhoneNumberEnabled?: boolean;
  };
  /** Addresses of what a customer agrees to by logging in. */
  privacyInfoUrls?: { termsOfService?: string; privacyPolicy?: string };
  /** "GetApp" learns anew who the customer is. */
  isGetAppRoute?: boolean;
  /** The app action that follows a log-out. */
  postLogoutAppNav?: { flowId?: string; action?: string; actionData?: Record<string, unknown> };
  onboarding?: { buttonText?: string; onboardingButtonText?: string; carousalData?: Record<string, unknown>[] };

  // Support
  whatsApp?: { mobileNumber?: string; message?: string; errorTitle?: string; errorMessage?: string };
  /** On Android the support chats inside the app, in place of WhatsApp. */
  isTellephantChatEnabled?: boolean;
  showInAppReviewModal?: boolean;
  /** The app's pages in the stores, for who is ready to write a review. */
  appRatingModalRedirection?: { ANDROID?: string; IOS?: string };

  // Cards to pay with
  /** Read through `cardSettings`. */
  cardProviderMapping?: unknown;

  // Product cards
  /** How their buttons look. */
  productCardConfig?: {
    isSolidBg?: boolean;
    ctaColors?: { btnBgColor?: string; btnLabelColor?: string };
    resizeModeImage?: string;
  };

  // Product page
  /** The reader puts the product's name in place of "${product_name}". */
  pdp?: { whatsAppNumber?: string; whatsAppMessage?: string };

  // Cart and checkout
  /** Milliseconds. */
  cart?: { atcDelay?: number };
  /** The picture of an empty cart, which is an animation when `mediaType` is "LOTTIE". */
  emptyCartConfig?: { mediaType?: string; url?: string };
  enableNewWallet?: boolean;
  /** The back end wants to be told of the selected address again for the payment. */
  setAddressCallEnabled?: boolean;
  goKwikAddressesConfig?: {
    isEnabled?: boolean;
    goKwikAddressesIcon?: { icon?: string; label?: string; description?: string };
  };

  // Second opinion
  enableSecondOpinion?: boolean;
  community?: { isLoggingFirstRequired?: boolean };
}
