import axios, { type AxiosError, type AxiosRequestConfig, CanceledError, isAxiosError } from 'axios';
import { delay } from 'es-toolkit';
import { Platform } from 'react-native';
import { create } from 'zustand';

import { BRAND_CONFIG } from '@/config/brand';
import { logError } from '@/core/errors/logError';
import { isConnected } from '@/platform/network';

import { NETWORK_ERRORS } from './networkErrors';
import { reportNetworkErrorEvent } from './reportAppEvents';

const FIRST_TIMEOUT = 6000;
const MORE_TIME = 4000;
const PAUSE = 1000;

type Options = Omit<AxiosRequestConfig, 'headers'> & { headers?: Record<string, string> };

interface ITry {
  retries: number;
  timeoutMs: number;
  useFallback: boolean;
}

function atFallbackHost(url: string): string {
  try {
    const { pathname, search, hash } = new URL(url);
    return BRAND_CONFIG.BASE_FALL_BACK_URL + pathname + search + hash;
  } catch (error) {
    logError(error, { context: 'fetchWithRetry', location: 'getUrl', source: 'getUrl' });
    return url;
  }
}

/** The host behind the fallback one has to know whom it stands in for. A browser doesn't let a page tell. */
const withHost = ({ headers, ...options }: Options): Options => ({
  ...options,
  headers: Platform.OS === 'web' ? headers : { ...headers, host: BRAND_CONFIG.BASE_URL_HOST },
});

async function attempt(url: string, options: Options, timeoutMs: number): Promise<unknown> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeoutMs);
  try {
    // In a browser the search for a cookie that we don't use would wait behind the launch's other work.
    const request = { ...options, url, method: 'GET', withXSRFToken: false, signal: controller.signal };
    const { data } = await axios.request<unknown>(request);
    return data;
  } catch (error) {
    throw controller.signal.aborted ? new CanceledError('Request timed out') : error;
  } finally {
    clearTimeout(timer);
  }
}

const ownHost = create(() => ({ hasAnswered: false }));

/** False when all that this run has was fetched from the fallback host: pages have none. */
export const hasOwnHostAnswered = (): boolean => ownHost.getState().hasAnswered;

/** What is left to try after a failure. A try that ran out of time has no request any more. */
function planNextTry({ response, request, config }: AxiosError, { retries, timeoutMs, useFallback }: ITry) {
  const moreTime = response ? FIRST_TIMEOUT : timeoutMs + MORE_TIME;
  if (retries > 0) return { retries: retries - 1, timeoutMs: moreTime, useFallback: false };
  // It stands in for the host in force, no other.
  const hasFallback = !useFallback && config?.url?.startsWith(BRAND_CONFIG.BASE_URL);
  const isUnreachable = !response && Boolean(request);
  return isUnreachable && hasFallback ? { retries: 0, timeoutMs: moreTime, useFallback: true } : undefined;
}

async function nameFailure({ code = '' }: AxiosError): Promise<string> {
  const names: Readonly<Record<string, string | undefined>> = NETWORK_ERRORS;
  return names[code] ?? ((await isConnected()) ? code || 'UNKNOWN' : NETWORK_ERRORS.OFFLINE);
}

/**
 * Resolves to the answer's body. When the host can't be reached at all, the last try goes to the fallback host. The
 * rejection's message names the failure.
 */
export async function fetchWithRetry(
  url: string,
  options: Options = {},
  retries = 1,
  timeoutMs = FIRST_TIMEOUT,
  useFallback = false,
): Promise<unknown> {
  try {
    if (useFallback) return await attempt(atFallbackHost(url), withHost(options), timeoutMs);
    const answer = await attempt(url, options, timeoutMs);
    ownHost.setState({ hasAnswered: true });
    return answer;
  } catch (error) {
    if (!isAxiosError(error)) throw error;
    const status = error.response?.status;
    if (status === 401) throw new Error(NETWORK_ERRORS[401]);

    const next = planNextTry(error, { retries, timeoutMs, useFallback });
    if (next) {
      await delay(PAUSE);
      return fetchWithRetry(url, options, next.retries, next.timeoutMs, next.useFallback);
    }
    if (status) throw new Error(String(status));

    const name = await nameFailure(error);
    reportNetworkErrorEvent({ name, url, message: error.message || 'error.message is undefined' });
    throw new Error(name);
  }
}
