import { API_URL } from '@/config/apiUrl';
import type { IAppConfig } from '@/config/appConfig';
import { getHeadersForApp } from '@/core/http';

async function fetchData(url: string): Promise<unknown> {
  const { Cookie: _, ...headers } = await getHeadersForApp();
  const response = await fetch(url, { headers });
  if (!response.ok) throw new Error(String(response.status));
  return ((await response.json()) as { data?: unknown }).data;
}

export const fetchAppConfig = async (): Promise<IAppConfig | undefined> =>
  (await fetchData(API_URL.APP_CONFIG_STATIC)) as IAppConfig | undefined;

export const fetchAppLocalTextConfig = async (): Promise<Record<string, string> | undefined> =>
  (await fetchData(API_URL.APP_LOCAL_TEXT_CONFIG)) as Record<string, string> | undefined;
