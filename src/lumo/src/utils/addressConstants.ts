import { imageUrl } from '@/config/origins';

import { EMAIL_REGEX } from './validation';

/** Six digits, the first not 0. */
export const PINCODE_REGEX = /^[1-9][0-9]{5}$/;
export const VALID_PIN_CODE_REGEX = PINCODE_REGEX;

export const ADDRESS_FORM_CONSTANTS = {
  FULL_NAME_KEY: 'fullName',
  /** In the sheet's form it holds the whole name until that is saved. */
  FIRST_NAME_KEY: 'firstName',
  ADDRESS: 'address',
  PINCODE_KEY: 'pincode',
  CITY_KEY: 'city',
  STATE_KEY: 'state',
  PHONE_NUMBER_KEY: 'phoneNumber',
  EMAIL_KEY: 'email',

  FULL_NAME_LIMIT: 50,
  ADDRESS_LIMIT: 200,
  PINCODE_LIMIT: 6,
  CITY_LIMIT: 50,
  STATE_LIMIT: 50,
  PHONE_NUMBER_LIMIT: 10,
  EMAIL_LIMIT: 80,

  TEXT_PATTERN: /^\s*[a-zA-Z][a-zA-Z ]*$/,
  TEXT_ONLY_LETTER_SPACE: /^[A-Za-z\s]+$/,
  CITY_REGEX: /^[A-Za-z0-9.()&/'\s-]+$/,
  ADDRESS_REGEX: /^[A-Za-z0-9.,'#@%&/\s-]+$/,
  ADDRESS_SPECIAL_CHARACTER_ONLY: /^[.,'#@%&/0-9-]+$/,
  PINCODE_REGEX,
  PHONE_NUMBER_REGEX: /^[6-9]\d{9}$/,
  EMAIL_PATTERN: EMAIL_REGEX,
  EMAIL_REGEX_ADDRESS: EMAIL_REGEX,
  REMOVE_SPACE_MORE_THAN_ONE: /\s{2,}/g,
  /** The groups are the country code and the number. */
  REMOVE_DIGIT_BETWEEN_PLUS_DASH: /\+(\d+)(?:-|\s)?(\d{10})/,
  REMOVE_OTHER_THAN_DIGIT: /\D/g,
  /** Symbols, typographic marks, both halves of every emoji, and the hyphen. */
  REMOVE_EMOJI_REGEX: /[\u00A9\u00AE\u2000-\u3300\uD800-\uFFFF-]/g,

  NAME_AUTOCOMPLETE: 'name',
  ADDRESS_AUTOCOMPLETE: 'postal-address',
  PINCODE_AUTOCOMPLETE: 'postal-code',
  CITY_AUTOCOMPLETE: 'postal-address-locality',
  STATE_AUTOCOMPLETE: 'postal-address-locality',

  ADD_NEW_ADDRESS: 'Add New Address',
  EDIT_ADDRESS: 'Edit Address',
  SAVED_ADDRESS: 'Saved Addresses',
  NO_SAVED_ADDRESS_DISPLAY_TEXT: 'No saved addresses',
  DELETE_TITLE: 'Are you sure you want to delete this address permanently?',
  EMAIL: 'Email Address*',
  EMAIL_PLACEHOLDER: 'asha@example.com',
  EMAIL_IS_REQUIRED: 'Email Address is Required',
  VALID_EMAIL: 'Please enter a valid Email Address',

  TRUCK_IMAGE_URL: imageUrl('truck'),
  DEFAULT_ADDRESS_IMAGE: imageUrl('no-addresses'),
  /** Points to the left. */
  BACK_ICON: imageUrl('chevron'),
  TRUSTED_ICON: imageUrl('shield'),
} as const;

export const ADDRESS_ACTION_LABELS = {
  ADD_A_NEW_ADDRESS: 'Add New Address',
  DELETE: 'Delete',
  NO: 'No',
  SELECT_DELIVERY_ADDRESS: 'Select Delivery Address',
} as const;

// Where an address view is used. A source may join several: "Checkout_Cart".
export const CHECKOUT_SOURCE = 'Checkout';
export const CART_SOURCE = 'Cart';
export const PAYMENT_SOURCE = 'Payment';
export const BUY_NOW_SOURCE = 'BuyNow';
export const MY_PROFILE_SOURCE = 'MyProfile';

export const DELIVERY_TEXT = 'Deliver to ';
export const CART_DELIVERY_TEXT = 'Deliver to :';
export const OR = ' | ';
export const CHANGE = 'Change';
