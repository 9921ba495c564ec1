import { isNumber, isString, mapValues, pickBy } from 'es-toolkit';

import { SCREENS } from '@/core/navigation/screenNames';

export type LinkData = Readonly<Record<string, string | number | boolean>>;

/** Screens that need records, which no link may carry, and the screens that fetch these first. */
const ENTRANCES: Readonly<Record<string, string>> = {
  [SCREENS.UPLOAD_IMAGES]: SCREENS.UPLOAD_IMAGE_INTERSTITIAL,
  [SCREENS.SO_NEW_CONSULTATION]: SCREENS.SO_START_CONSULTATION,
};

/**
 * Anybody can make a link. One that names the login by token, in whatever field, could log the customer in as somebody
 * else, and on the other two, which wait to be told where to go on, the customer would wait for ever.
 */
const CLOSED: readonly unknown[] = [SCREENS.AUTO_LOGIN, SCREENS.BASE_SCREEN, SCREENS.BASE_SCREEN_PROCESSING];

const mayTravel = (value: unknown): value is LinkData[string] =>
  (isString(value) || isNumber(value) || typeof value === 'boolean') && !CLOSED.includes(value);

/**
 * What a link keeps when it names the screen that fills the cart, in whatever field: the products, and what says where
 * it leads. That screen's other parameters run app actions with the customer's login, or throw the basket away.
 */
const CART_FILLING_FIELDS: readonly unknown[] = [
  'products',
  'coupon',
  'source',
  'isGeneric',
  'targetRoute',
  'screen',
  'nestedScreen',
  'appScreen',
  'userLogin',
  'token',
  'loginNavigationRoute',
  'signUpNavigationRoute',
];

/** What of a link may reach a screen. */
export function readLinkData(data: Readonly<Record<string, unknown>>): LinkData {
  const fillsCart = Object.values(data).includes(SCREENS.ATC_INTERSTITIAL);
  const isAllowed = (field: unknown) => !fillsCart || CART_FILLING_FIELDS.includes(field);
  const safe = pickBy(data, (value, field) => mayTravel(value) && isAllowed(field)) as LinkData;
  return mapValues(safe, (value) => (isString(value) && Object.hasOwn(ENTRANCES, value) ? ENTRANCES[value]! : value));
}
