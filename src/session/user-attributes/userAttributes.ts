import { pickBy } from 'es-toolkit';

import { pushMessaging } from '@/platform/push-messaging';

import { keepCampaign, useUserAttributesStore } from '../attribution';
import { getUrlQueryParams, readLinkParams } from '../launch-attribution';

const store = useUserAttributesStore;

const isAttribution = (_: unknown, name: string) => /utm_|int_cmp|referrer_id/.test(name);

/** Keeps the campaign of a link for the events. A link without a new source leaves the last one in force. */
function handleDeepLinkParams(record: Readonly<Record<string, unknown>>): void {
  const { utm_source: utmSource } = record;
  if (typeof utmSource !== 'string' || !utmSource || utmSource === store.getState().utmSource) return;
  store.setState({ utmSource, params: pickBy(record, isAttribution), isParamSynced: false });
}

function handleDeepLinkParamsFromUrl(url: string): void {
  void keepCampaign(readLinkParams(url));
  handleDeepLinkParams(getUrlQueryParams(url));
}

export function keepPushToken(fcmToken: string | null): void {
  if (fcmToken !== store.getState().fcmToken) store.setState({ fcmToken, isParamSynced: false });
}

/** A phone that can't register for messages now has a token at the next start. */
const handleFcmToken = (): Promise<void> => pushMessaging.getToken().then(keepPushToken, () => undefined);

/** Gathers what the back end is to know of this phone and of the campaign that brought the customer. */
export const userAttributes = { handleDeepLinkParams, handleDeepLinkParamsFromUrl, handleFcmToken };
