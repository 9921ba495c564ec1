import { isNumber, isString, mapValues, pickBy } from 'es-toolkit';

import { SCREENS } from '@/core/navigation/screenNames';

export type LinkData = Readonly<Record<string, string | number | boolean>>;

/** Screens that need records, which no link may carry, and the screens that fetch these first. */
const ENTRANCES: Readonly<Record<string, string>> = {
  [SCREENS.UPLOAD_IMAGES]: SCREENS.UPLOAD_IMAGE_INTERSTITIAL,
  [SCREENS.SO_NEW_CONSULTATION]: SCREENS.SO_START_CONSULTATION,
};

const mayTravel = (value: unknown): value is LinkData[string] =>
  isString(value) || isNumber(value) || typeof value === 'boolean';

/**
 * What of a link may reach a screen. Anybody can make one: a link that names the screen of the login by token, in
 * whatever field, could log the customer in as somebody else.
 */
export function readLinkData(data: Readonly<Record<string, unknown>>): LinkData {
  const safe = pickBy(data, (value) => mayTravel(value) && value !== SCREENS.AUTO_LOGIN) as LinkData;
  return mapValues(safe, (value) => (isString(value) && Object.hasOwn(ENTRANCES, value) ? ENTRANCES[value]! : value));
}
