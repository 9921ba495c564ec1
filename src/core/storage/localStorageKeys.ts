/** Keys that several features share. Phones hold data under these texts: none may change. */
export const LOCAL_STORAGE_KEYS = {
  APP_CONFIG_STATIC: 'app_config_static',
  USER_DETAILS: 'user_details',
  APP_RATING_MODAL_SEEN: 'app_rating_modal_seen',
  APP_RATING_MODAL_VOTE: 'app_rating_modal_vote',
  APP_RATING_MODAL_SEEN_TIME: 'app_rating_modal_seen_time',
  GET_USER_CONFIG: 'app_get_user_config',
  CART_TALK_TO_DOCTOR_NUDGE_SELECTED: 'cart_talk_to_doctor_nudge_selection',
  SHOW_STEP_PROGRESS_INDICATOR: 'SHOW_STEP_PROGRESS_INDICATOR',
  STORAGE_SYNCED_FROM_ASYNC_TO_MMKV: 'storage_sync_async_to_mmkv',
  HABIT_ACCORDIAN: 'HABIT_ACCORDIAN',
  APP_LOGO: 'app_logo',
  OPEN_PAYMENTS: 'open_payments',
  /** Whose prescribed products came into the cart last. */
  RX_APPOINTMENT_ID: 'RX_APPOINTMENT_ID',
  /** What the back end replaces of the brand's settings, its own address among them. */
  API_KEY_CONFIGS: 'api_key_configs',
  LIKED_COMMENTS: 'LIKED_COMMENTS',
  BOOKMARKED_QUESTIONS: 'BOOKMARKED_QUESTIONS',
  LIKED_QUESTIONS: 'LIKED_QUESTIONS',
  /** Stands while this customer may be logged in to the chat. */
  CHAT_APP_ID: 'chat_app_id',
  /** Paid consultations of which the doctor hasn't heard yet. */
  UNTOLD_BOOKINGS: 'untold_bookings',
  /** Stands while the web views hold nothing of an earlier customer. */
  WEB_STORAGE_SWEPT: 'web_storage_swept',
} as const;

/** What requests carry. */
export const STORAGE_KEYS = {
  // The tokens are kept under the names of the headers that bring them, so that there is one copy of each to delete.
  RN_JWT_TOKEN: 'tljwt',
  RN_REFRESH_TOKEN: 'tlrefreshtoken',
  CART_ID: 'cart-id',
  /** JSON of the customer's choices by header name. */
  USER_PREFERENCES: 'USER_PREFERENCES',
  /** JSON list of the preferences that travel as headers. */
  HEADERS_TO_SEND: 'headers-to-send',
} as const;
