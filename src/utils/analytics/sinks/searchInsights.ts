import get from 'es-toolkit/compat/get';
import toString from 'es-toolkit/compat/toString';

import { ProtectedStorageAsync as storage } from '@/core/storage/ProtectedStorageAsync';
import { readStoredJson } from '@/core/storage/readStoredJson';

import { EVENT_MAP } from '../events';
import type { IAnalyticsDataLayer, IAnalyticsSink } from '../hub/types';
import { readCart } from '../properties/commerce/cart';
import type { Properties } from '../properties/types';
import { createQueue } from './createQueue';
import { sendEventToAlgolia } from './sendEventToAlgolia';

/** How events name the search as their source. */
const SEARCH = 'search';

/** What the search hands on with a product that it found. */
interface Found {
  readonly queryId?: string | null;
  /** Among the results, counted from 1. */
  readonly position?: unknown;
}

/** What the search learns from, beside what the other services read of these events. */
export interface ISearchData {
  ADD_TO_CART_CLICK: {
    readonly source?: string;
    readonly product?: (Found & { readonly urlKey?: unknown }) | null;
  };
  PRODUCT_CARD_CLICKED: Found & { readonly Source?: string; readonly Product_ID?: unknown };
}

/** The products that the customer found by search and hasn't bought yet. */
const SEARCHED_PRODUCTS = 'searchItems';
const KEPT_PRODUCTS = 20;
/** The search that last led to one of them. */
const QUERY_ID = 'algolia_query_id';

/** Two events at once would each store a list that lacks the other's product. */
const inTurn = createQueue();

async function readSearchedProducts(): Promise<readonly string[]> {
  const ids = await readStoredJson(SEARCHED_PRODUCTS);
  return Array.isArray(ids) ? ids.map(toString) : [];
}

interface IClick extends Found {
  event: 'ADD_TO_CART' | 'PRODUCT_VIEWED';
  id: unknown;
}

async function reportClick({ event, queryId, position, ...click }: IClick, { user }: IAnalyticsDataLayer) {
  const id = toString(click.id);
  if (!id) return;
  const searched = await readSearchedProducts();
  if (!searched.includes(id)) {
    await storage.setItem(SEARCHED_PRODUCTS, [...searched, id].slice(-KEPT_PRODUCTS));
  }
  await storage.setItem(QUERY_ID, queryId);
  await sendEventToAlgolia({ event, objectIDs: [id], position, queryID: queryId ?? '' }, user);
}

async function reportOrder({ cart, user }: IAnalyticsDataLayer): Promise<void> {
  const searched = await readSearchedProducts();
  await storage.removeItem(SEARCHED_PRODUCTS);
  const ordered = readCart(cart).lines.flatMap((line) =>
    [get(line, 'item.urlKey'), get(line, 'item.id')].map(toString),
  );
  const objectIDs = searched.filter((id) => ordered.includes(id));
  if (objectIDs.length === 0) return;
  await sendEventToAlgolia({ event: 'PAY_CLICKED', objectIDs, queryID: await storage.getItem(QUERY_ID) }, user);
}

function readClick(event: string, data: Properties): IClick | undefined {
  const { source, product }: ISearchData['ADD_TO_CART_CLICK'] = data;
  if (event === EVENT_MAP.ADD_TO_CART_CLICK && source === SEARCH) {
    return { event: 'ADD_TO_CART', id: product?.urlKey, queryId: product?.queryId, position: product?.position };
  }
  const { Source, Product_ID, queryId, position }: ISearchData['PRODUCT_CARD_CLICKED'] = data;
  if (event === EVENT_MAP.PRODUCT_CARD_CLICKED && Source === SEARCH) {
    return { event: 'PRODUCT_VIEWED', id: Product_ID, queryId, position };
  }
  return undefined;
}

/** Reports the finds that the customer clicked or took, and later those that were paid for. */
export function trackEventForAlgolia(event: string, data: Properties, dataLayer: IAnalyticsDataLayer): unknown {
  if (event === EVENT_MAP.PAY_CLICKED) return inTurn(() => reportOrder(dataLayer));
  const click = readClick(event, data);
  return click && inTurn(() => reportClick(click, dataLayer));
}

async function forgetCustomer(): Promise<void> {
  await storage.removeItem(SEARCHED_PRODUCTS);
  await storage.removeItem(QUERY_ID);
}

export const searchInsightsSink: IAnalyticsSink = {
  track: trackEventForAlgolia,
  forgetCustomer: () => inTurn(forgetCustomer),
};
