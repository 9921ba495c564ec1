import { queryOptions } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import { isPlainObject, withTimeout } from 'es-toolkit';
import isEmpty from 'es-toolkit/compat/isEmpty';

import { API_URL } from '@/config/apiUrl';
import { nextMoment } from '@/core/answers';
import { logError } from '@/core/errors/logError';
import { fetchResource, postResource } from '@/core/http';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import type { IWidgetNode } from '@/widgets/types';

import { createAnswerAhead } from './answerAhead';

/** Data of the widgets that take longer, by `widgetIdentifier`. */
type LazyData = Readonly<Record<string, IWidgetNode['data']>>;

/** The page waits no longer for what is personal and slow; without it, it still shows the rest. */
const LAZY_PATIENCE = 5000;
const RETRIES = 3;

interface IPageParts {
  pageJSON?: readonly IWidgetNode[];
  body?: LazyData;
}

/** Puts the slow widgets' data into the page. Null stands for a widget whose data didn't come, and for an empty page. */
export function getNewPageData({ pageJSON = [], body = {} }: IPageParts): (IWidgetNode | null)[] | null {
  if (pageJSON.length === 0) return null;
  return pageJSON.map((node) => {
    const key = typeof node.widgetIdentifier === 'string' ? node.widgetIdentifier : '';
    const data = Object.hasOwn(body, key) ? body[key] : undefined;
    if (!isEmpty(data)) return { ...node, isLazyLoad: false, data };
    return node.isLazyLoad ? null : node;
  });
}

async function fetchLazyData(): Promise<LazyData> {
  const options = { retry: RETRIES, timeout: LAZY_PATIENCE };
  try {
    // The limit holds for all tries together.
    const { data } = await withTimeout(() => postResource(API_URL.LAZY_PAGE, { page: 'home' }, options), LAZY_PATIENCE);
    return isPlainObject(data) ? data : {};
  } catch (error) {
    logError(error, { context: 'fetchLazyData' });
    return {};
  }
}

async function fetchWidgets(): Promise<IWidgetNode[]> {
  const { data, isError, message } = await fetchResource(API_URL.HOME_PAGE_FEED, { retry: RETRIES });
  if (isError) throw new Error(message);
  // An empty list is a page; one that was cut off is none.
  if (!Array.isArray(data)) throw new Error('The answer holds no home page.');
  return data.filter(isPlainObject);
}

/** The launch starts it when Home will be the first screen; the first load takes it over. */
export const homePageAhead = createAnswerAhead(async () => {
  const askedAt = nextMoment();
  const [pageJSON, body] = await Promise.all([fetchWidgets(), fetchLazyData()]);
  return { widgets: getNewPageData({ pageJSON, body }), askedAt };
});

export function reportFailure(error: Error): void {
  const { url = '', method = '', baseURL = '', data = '' } = (isAxiosError(error) && error.config) || {};
  analytics.trigger(EVENT_MAP.RESTART_APP_PAGE_SHOWN, { message: error.message, url, method, data, baseURL });
}

/** Each customer has a page of their own; it is fetched anew whenever it comes into view. */
export const homePageOf = (owner: string) =>
  queryOptions({
    queryKey: ['home-page', owner],
    queryFn: () => homePageAhead.take(),
    staleTime: 0,
    // Nothing of a customer who has left stays behind.
    gcTime: 0,
  });
