import axios from 'axios';
import { uuid } from 'expo';

import { BRAND_CONFIG } from '@/config/brand';
import { logError } from '@/core/errors/logError';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';

import type { IAnalyticsUser } from '../hub/types';

const EVENT_URL = 'https://insights.algolia.io/1/events';

const ALGOLIA_EVENTS = {
  ADD_TO_CART: { eventType: 'click', eventName: 'Product Added' },
  PRODUCT_VIEWED: { eventType: 'click', eventName: 'Product Viewed' },
  PAY_CLICKED: { eventType: 'conversion', eventName: 'Product Ordered' },
} as const;

/** Stands for whoever uses this phone without a login. */
const USER_TOKEN = 'algolia_user_token';

async function getUserToken(user: IAnalyticsUser | null | undefined): Promise<string> {
  if (user?.isLoggedIn) return user.phoneNumber ?? '';
  const known = await ProtectedStorageAsync.getItem(USER_TOKEN);
  if (known) return known;
  const token = uuid.v4().replaceAll('-', '').slice(0, 14);
  await ProtectedStorageAsync.setItem(USER_TOKEN, token);
  return token;
}

interface IInsight {
  event: keyof typeof ALGOLIA_EVENTS;
  objectIDs: readonly string[];
  /** Among the results, counted from 1. */
  position?: unknown;
  /** The search that led to the products. */
  queryID: string;
}

/** Without its keys the service is off. */
async function sendEvent({ event, objectIDs, position, queryID }: IInsight, userToken: string): Promise<void> {
  const { ALGOLIA_SEARCH_API_KEY, ALGOLIA_APPLICATION_ID, ALGOLIA_SEARCH_INDEX: index } = BRAND_CONFIG;
  if (!ALGOLIA_SEARCH_API_KEY || !ALGOLIA_APPLICATION_ID || !index) return;
  const positions = position ? { positions: [position] } : {};
  const insight = { ...ALGOLIA_EVENTS[event], index, userToken, objectIDs, ...positions, queryID };
  const headers = {
    'X-Algolia-Api-Key': ALGOLIA_SEARCH_API_KEY,
    'X-Algolia-Application-Id': ALGOLIA_APPLICATION_ID,
    'Content-Type': 'application/json',
  };
  try {
    await axios.post(EVENT_URL, { events: [insight] }, { headers });
  } catch (error) {
    logError(error, { context: 'sendEventToAlgolia' });
  }
}

/** Lets the product search (Algolia) learn. Resolves when it is known for whom; nobody waits for the request. */
export async function sendEventToAlgolia(insight: IInsight, user: IAnalyticsUser | null | undefined): Promise<void> {
  const userToken = await getUserToken(user);
  void sendEvent(insight, userToken);
}
