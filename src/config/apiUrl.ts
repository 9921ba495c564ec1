import { BRAND_CONFIG } from './brand/brandConfig';

const at = (path: string) => BRAND_CONFIG.BASE_URL + path;

/** One value inside an address. Half of an emoji, which a cut-off text may end in, can't be encoded and is replaced. */
export const encoded = (value: string | number): string =>
  encodeURIComponent(String(value).replace(/[\uD800-\uDFFF]/gu, '\uFFFD'));

interface IReviewPage {
  id: string | number;
  pageNumber: number;
  pageSize: number;
}

/** The back end's endpoints. Callers add the method, the body, and what an address leaves open at its end. */
export const API_URL = {
  APP_CONFIG_STATIC: at('utility/app-config-merge?staticVersion=v2'),
  APP_CONFIG_DYNAMIC: at('utility/app-config-dynamic'),
  APP_LOCAL_TEXT_CONFIG: at('utility/ruro/app-text-copies-config'),
  EHR_DIAGNOSIS: at('utility/diagnosis'),
  PINCODE_ESTIMATE_CHECK: at('utility/pincode-estimation-check'),
  PINCODE_V2: at('utility/v2/pincode'),
  SEARCH_RECOMMENDATIONS: at('utility/ruro/trending'),
  MULTIPLE_IMAGE_UPLOAD: at('utility/multiple-image-upload'),
  CAMPAIGN_EVENTS: at('utility/campaign-events'),
  GET_APP_RATING_MODALDATA: (type: string) => at(`utility/display-review-modal?type=${encoded(type)}`),

  PDP_CONFIG_STATIC: at('page/pdp-config'),
  LAZY_PAGE: at('page/lazy'),
  LAZY_PAGE_V2: at('page/v2/lazy'),
  HOME_PAGE_FEED: at('page/home'),
  POST_ORDER_DATA: at('page/postorder'),
  SHOP_PAGE_DATA: at('page/v2/shop-page'),
  SHOP_PAGE_DATA_WITH_CATEGORIES: at('page/v3/shop-page'),
  SPEAK_TO_EXPERT: at('page/speak-to-expert'),
  VIEW_ALL_PAGE: at('page/products/'),
  MY_PROFILE_CONFIG: at('page/my-profile-config'),
  SAVED_CARD_CONFIG: at('page/static/card-provider-mapping'),
  CONTACT_US_EMAIL: at('page/contact-us'),
  BYOK_PAGE_DATA: at('page/byob'),
  RX_CART_PAGE: at('page/ruro/static/rx_cart'),
  CART_PAGE_DATA: at('page/ruro/static/cart_page'),
  CHECKOUT: at('page/ruro/checkout'),
  CONSULT_PAGE: at('page/ruro/consult-home'),
  FAQ_PAGE_DATA: at('page/ruro/faq'),
  PAYMENT_JSON: at('page/ruro/payment'),
  PRODUCT_PAGE: at('page/ruro/v2/product/'),
  MINI_PRODUCT_PAGE: at('page/ruro/mini-pdp/'),
  DA_CONFIG: at('page/ruro/da-config'),
  FORM_CONFIG: at('page/ruro/static/form-config'),
  SA_CONFIG: at('page/ruro/static/self-assessment-home'),
  CONTACT_US: at('page/ruro/contact-us'),
  /** `queryParams` is a ready query text. */
  SHOP_PAGE_WIDGET: ({ queryParams }: { queryParams?: string }) =>
    at(queryParams ? `page/ruro/shop?${queryParams}` : 'page/ruro/shop'),
  GET_ATC_BOTTOM_SHEET: (productKey = '', isRepeatUser = false) =>
    at(`page/ruro/bottom-sheet/${encoded(productKey)}?repeatUser=${isRepeatUser ? 1 : 0}`),
  GET_NOTIFY_ME_ATC_BOTTOM_SHEET: (productKey = '', isRepeatUser = false) =>
    at(`page/ruro/notify-bottom-sheet/${encoded(productKey)}?repeatUser=${isRepeatUser ? 1 : 0}`),

  BOOK_APPOINTMENT: at('consult/book-slot'),
  CANCEL_APPOINTMENT: at('consult/cancel'),
  GET_PRESCRIPTION: at('consult/get-prescription'),
  CHECK_PRESCRIPTIONS: at('consult/check-prescription'),
  CHECK_PRESCRIPTION_V2: at('consult/v2/check-prescription'),
  CONFIRM_APPOINTMENT: at('consult/confirm-appointment'),
  GET_SLOTS: at('consult/confirm-appointment'),
  FETCH_APPOINTMENT_DETAILS: at('consult/get-appointment-details'),
  FUTURE_APPOINTMENT_DETAILS: at('consult/future-appointment'),
  GET_PAST_APPOINTMENTS: at('consult/get-past-appointments'),
  GET_INITIAL_DATA: at('consult/ruro/get-initial-data'),
  PRESCRIPTION_AVAILABLE: at('consult/prescription-available'),
  RESCHEDULE_APPOINTMENT: at('consult/reschedule-appointment'),
  ADD_PRODUCTS_FROM_APPOINTMENT_ID: at('consult/rx-cart'),
  REPORT_CONFIG: at('consult/form/fetch-report'),
  FETCH_LAST_FORM_ID: at('consult/form/fetch-last-form'),
  CLAIM_FORM: at('consult/form/claim-form'),
  FORM_QUESTIONS: (version?: string) =>
    at(version === 'v2' ? 'consult/form/v2/fetch-questions' : 'consult/form/fetch-questions'),
  UPLOAD_IMAGES: ({ scheduleToken = '' }: { scheduleToken?: string }) =>
    at(`consult/v2/upload-images?scheduleToken=${encoded(scheduleToken)}`),
  /** `query` is a ready query text. */
  GET_IMAGE_UPLOAD_DATA: (query = '') => at(`consult/ruro/image-upload-data?${query}`),

  GET_PENDING_COMPLIANCE: at('growth/treatment-compliance'),
  GROWTH_HOME: at('growth/home?version=v2'),
  APPLE_CONNECTIONS_PAGE: at('growth/apple-connections-page'),
  CHECK_USER_CONNECTION: at('growth/check-user-connection'),
  LOG_ROOK_ERROR: at('growth/log-rook-error'),
  GET_USER_HABIT_CONFIG: at('growth/config'),
  GROWTH_SUMMARY: at('growth/summary'),
  ON_BOARDING: at('growth/onboarding'),
  POST_FLOW_SEQUENCE: (flowId: string) => at(`growth/onboarding-sequence?page=${encoded(flowId)}`),
  GROWTH_LOGS: at('growth/logs'),
  LOCKER_PAGE: at('growth/get-locker'),
  ASSESSMENT_QUESTIONS: ({ taskId = '', type = '' }: { taskId?: string; type?: string } = {}) =>
    at(`growth/fetch-questions?type=${encoded(type)}&taskId=${encoded(taskId)}`),

  USER: at('user'),
  USER_V2: at('user/v2'),
  USER_DATA: at('user/data'),
  USER_INFO: at('user/user-info'),
  USER_CONTENT: at('user/content'),
  GET_APP: at('user/app-token-login'),
  DELETE_ACCOUNT: at('user/delete-question'),
  CONTACT_SYNC: at('user/sync-contacts'),
  CONTACT_SYNC_SCREEN: at('user/synced-contacts-page'),
  CONTACT_SYNC_BOTTOM_SHEET: at('user/contact-sync-bottom-sheet'),
  PAYMENT_ORDER: at('user/preferred-payments'),

  SEND_OTP: at('auth/send-otp'),
  VERIFY_OTP: at('auth/V2/verify-otp'),
  AUTH_VERIFY_OTP: at('auth/verify-otp'),
  LOGOUT_USER: at('auth/logout'),

  WALLET_DETAIL: at('wallet'),
  WALLET_POINTS: at('wallet?onlyPoints=true'),
  LIST_WALLET: at('wallet/list-wallets'),
  WALLET_PAYMENTS_JSON: at('wallet/payments'),
  WALLET_ELIGIBILITY: at('wallet/eligibility'),
  WALLET_VIEW_ALL: at('wallet/all-transactions'),
  DISPLAY_WALLET_POINTS: at('wallet/display-wallet-points'),
  // The back end names these two the other way round.
  LAZYPAY_LINKING: at('wallet/authenticate'),
  LAZYPAY_AUTHENTICATION: at('wallet/link'),
  FETCH_SAVED_CARDS: at('wallet/list-cards'),
  DELETE_SAVED_CARD: at('wallet/delete-card'),
  WALLET_TWID: at('wallet/twid'),
  VERIFY_CARD_FOR_REWARD: at('wallet/twid/verify'),
  GET_DIGITAL_WALLET_JSON: at('wallet/get-digital-wallet-json'),

  COD_ELIGIBLE: at('checkout/cod-eligibility?selected_address'),
  PLACE_COD_ORDER: at('checkout/gokwik-cod'),
  ORDER_PAYMENTS_JSON: at('checkout/payment-page'),
  /** `credAppPresent` is "Y" or "N". */
  CRED_ELIGIBILITY: ({ credAppPresent = 'N' }: { credAppPresent?: string }) =>
    at(`checkout/check-cred-eligibility?cred_app_present=${encoded(credAppPresent)}`),

  FETCH_PAYMENT_STATUS: at('payment/polling'),
  GET_PAYMENT_INFO: at('payment/request'),

  MY_ORDERS: at('order'),
  CANCEL_ORDER: at('order/v2/cancelOrder'),
  INITIATE_ORDER_CANCEL: at('order/cancel-order-details/'),

  RECOMMENDED_CART: at('cart/recommend'),
  REORDER_WITH_ORDER_ID: ({ orderId = '' }: { orderId?: string }) => at(`cart/${encoded(orderId)}/reorder`),

  GET_ALL_COUPONS: at('offers/cart'),

  SHARE_URL: at('product'),
  QUESTION_ADD: at('product/question'),
  REVIEW_ADD: at('product/review'),
  LOAD_REVIEWS_WITH_IMAGES: ({ id, pageNumber, pageSize }: IReviewPage) =>
    at(`product/ruro/${encoded(id)}/review?pictured=Y&page=${pageNumber}&pageSize=${pageSize}`),
  /** `query` is a ready query text. */
  GET_ATC_BOTTOM_SHEET_V2: (productKey = '', campaign = '', query = '') =>
    at(`product/suggestions/${encoded(productKey)}?${query}&int_cmp=${encoded(campaign)}`),

  USER_ADDRESS: at('address/V2'),
  GET_STATES: at('address/ruro/states'),
  DEFAULT_ADDRESS: at('address/set-default-address'),

  FETCH_BOTTOM_ISLAND: at('widget/bottom-island'),
  FETCH_BOTTOM_ISLAND_V2: at('widget/v2/bottom-island'),
};
