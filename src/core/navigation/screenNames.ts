/** Every screen's route name. The back end sends them in actions, configuration and links: none may change. */
export const SCREEN_NAMES = {
  // App shell
  BASE_SCREEN: 'BaseScreen',
  BASE_SCREEN_PROCESSING: 'BaseScreenProcessing',
  ROOT: 'Root',
  FORCE_UPDATE: 'ForceUpdate',

  // Tabs of the bottom bar
  HOME: 'Home',
  SHOP: 'Shop',
  BOTTOM_TAB_WEBPAGE: 'BottomTabWebPage',
  WEBPAGE_TRACKER: 'WEBPAGE-TRACKER',
  TRENDS: 'Trends',
  BOTTOM_TAB_REELS: 'BT_Reels',
  BOOKMARKED_POSTS: 'BookmarkedPosts',

  // Login and onboarding
  AUTH: 'Auth',
  LOGIN: 'Login',
  ENTER_OTP: 'EnterOtp',
  ENTER_DETAILS: 'EnterDetails',
  AUTH_CHECK: 'AuthCheck',
  AUTO_LOGIN: 'AutoLogin',
  GET_APP: 'GetApp',
  ON_BOARDING: 'OnboardingScreen',
  POST_LOGOUT: 'PostLogout',
  CONTACT_SYNC: 'ContactSync',
  CONTACT_SYNC_LOADER: 'ContactSyncLoader',

  // Products
  SEARCH: 'Search',
  PRODUCT_PAGE: 'ProductPage',
  IMAGE_SLIDE_SHOW: 'ImageSlideShow',
  FULLSCREEN_VIDEO: 'FullScreenVideo',
  PDP_IMAGE_GALLERY: 'PDPImageGallery',
  BUILD_YOUR_OWN_KIT: 'BuildYourOwnKit',

  // Cart and checkout
  CART: 'Cart',
  APPLY_COUPON_CODE: 'ApplyCouponCode',
  CHECKOUT_ADDRESS_NEW: 'CheckoutAddressNew',
  NEW_ADD_ADDRESS: 'AddNewAddress',
  ATC_INTERSTITIAL: 'ATCInterstitial',
  CHECKOUT_INTERSTITIAL: 'CheckoutInterstitial',
  PAYMENT_INTERSTITIAL: 'PaymentInterstitial',

  // Payment
  CHECKOUT_PAYMENT: 'CheckoutPayment',
  CARD_PAYMENT: 'CardPayment',
  NET_BANKING_PAYMENT: 'NetBankingPayment',
  NO_COST_EMI_PAYMENT: 'NoCostEmiPayment',
  CRED_PAY: 'CredPay',
  PAYMENT_LOADING_SCREEN: 'PaymentLoading',
  WALLET_PAYMENT_INTERSTITIAL: 'WalletPaymentInterstitial',
  WALLET_PAYMENT_SCREEN: 'WalletPayments',
  WALLET_INTERNAL: 'WalletInternal',
  WALLET_RECHARGE: 'WalletRecharge',

  // Account
  MY_PROFILE: 'MyProfile',
  MY_PROFILE_EDIT: 'MyProfileEdit',
  MY_PROFILE_ADDRESS: 'MyProfileAddress',
  MY_PROFILE_ORDER: 'MyProfileOrder',
  ORDER_DETAILS_INTERSTITIAL: 'OrderDetailsInterstitial',
  MY_PROFILE_WALLET: 'MyProfileWallet',
  MY_PROFILE_WALLET_TRANSACTIONS: 'MyProfileWalletTransactions',
  SAVED_PAYMENT_METHODS: 'SavedPaymentMethods',
  MY_PROFILE_CONTACT_US: 'MyProfileContactUs',
  MY_PROFILE_FAQ: 'MyProfileFAQ',
  WEBPAGE: 'WebPage',
  BROWSER_PAGE: 'BrowserPage',

  // Appointments and assessments
  COMMS_HOME: 'CommsHomePage',
  QUESTIONS_INTERSTITIAL: 'QuestionsInterstitial',
  RESCHEDULE_APPOINTMENT_INTERSTITIAL: 'RescheduleAppointmentInterstitial',
  DA_CHAT: 'DAChat',
  DA_UPDATE_PATIENT_DETAILS: 'DAUpdatePatientDetails',
  FORM_CHAT: 'FormChat',
  UNIFIED_FORM: 'UnifiedForm',
  SELF_ASSESSMENT_HOME: 'SelfAssessmentHome',
  SELF_ASSESSMENT_FORM: 'SelfAssessmentForm',
  SELF_ASSESSMENT_REPORT: 'SelfAssessmentReport',
  MINIASSESSMENT_QUESTIONS: 'MiniAssessment',
  ASSESSMENT_QUESTIONS: 'AssessmentQuestions',
  UPLOAD_IMAGES: 'UploadImages',
  UPLOAD_IMAGES_SUCCESS: 'UploadImagesSuccess',
  UPLOAD_IMAGE_INTERSTITIAL: 'UploadImageInterstitial',

  // Prescriptions and treatment plans
  RX_CART: 'RXCart',
  RX_CART_INTERSTITIAL: 'RxCartInterstitial',
  RX_CART_APP_INTERSTITIAL: 'RxCartAppInterstitial',
  FORM_CART: 'FormCart',
  FORM_CART_AND_REPORT_INTERSTITIAL: 'FormCartAndReportInterstitial',
  FORM_WEBVIEW_INTERSTITIAL: 'FormWebViewInterstitial',
  DOWNLOAD_PRESCRIPTION_SCREEN: 'DownloadPrescriptionScreen',

  // Habits
  HABIT_NAVIGATION_STACK: 'HabitNavigationStack',
  HABIT_HOME: 'HabitHome',
  HABIT_SUMMARY_PAGE: 'HabitSummaryPage',
  HABIT_VIEW_LOGS: 'HabitViewLogs',
  WEEKLY_PROGRESS: 'WeeklyProgress',
  DAILY_TASKS: 'DailyTasks',
  TREATMENT_PLAN: 'TreatmentPlan',
  TREATMENT_MILESTONES: 'TreatmentMilestones',
  ORDER_PROCESSING: 'OrderProcessing',
  LOCKER: 'Locker',
  BOOST_DETAILS: 'BoostDetails',
  YOUR_COACH: 'YourCoach',
  APPLE_HEALTH_PERMISSIONS: 'AppleHealthPermissions',

  // Feed
  ROOT_LEVEL_TRENDS: 'Root_Trends',
  FEED_POST: 'Post',
  REELS: 'Reels',

  // Second opinion
  SECOND_OPINION: 'SecondOpinion',
  SO_QUESTION: 'SOQuestion',
  SO_ASK_AQUESTION: 'SOAskAQuestion',
  SO_MY_QUESTIONS: 'SOMyQuestions',
  SO_SEARCH_QUESTIONS: 'SOSearchQuestions',
  SO_BOOKMARKS: 'SOBookmarks',
  SO_POST: 'SOPost',
  SO_MAKE_A_POST: 'SOMakeAPost',
  SO_DOCTOR: 'SODoctor',
  SO_DOCTOR_PROFILE: 'SODoctorProfile',
  SO_DOCTOR_POST: 'SODoctorPost',
  SO_DOCTOR_CATEGORY_LIST: 'SODoctorCategoryList',
  SO_CATEGORY_LANGUAGE_SELECTION: 'SoCategoryAndLanguageSelection',
  SO_CHOOSE_PATIENT: 'SOChoosePatient',
  SO_GENERIC_FORM: 'SOGenericForm',
  SO_NEW_CONSULTATION: 'SONewConsultation',
  SO_START_CONSULTATION: 'SOStartConsultation',
  SO_PATIENT_CONSULTATION: 'SOPatientConsultation',
  SO_PATIENT_CONSULTATION_PAYMENT_SUMMARY: 'SOPatientConsultationPaymentSummary',
  SO_PATIENT_VIDEO_CALL: 'SOPatientVideoCall',
  SO_DOCTOR_REJECTED: 'SODoctorRejected',
  SO_PRESCRIPTION_PREVIEW: 'SOPrescriptionPreview',
  SO_CONSULTATION_MENU: 'SOConsultationMenu',
  SO_NOTIFY_ME: 'SONotifyMe',
} as const;

export const SCREENS = SCREEN_NAMES;

/** No screen has this name. It leads to the tab where the customer's appointments show, whichever this app has. */
export const CONSULT_AREA = 'Consult';
