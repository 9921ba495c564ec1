import type { ICallResponse } from '@/core/http';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { showToast } from '@/core/toast';

import { isTrustedWithLogin } from '../own-addresses';

/** What the back end wants to be remembered, a renewed login among it. Nothing waits between the first and the last. */
async function keepHeaders(headers: ICallResponse['headers']): Promise<void> {
  const kept = Object.entries(headers).filter(([name]) => name.startsWith('tl'));
  const names = kept.map(([name]) => name).join(',');
  await Promise.all([
    ProtectedStorageAsync.setItem('headersToHandle', names),
    ...kept.map(([name, value]) => ProtectedStorageAsync.setItem(name, String(value))),
  ]);
}

export async function responseInterceptor(response: ICallResponse): Promise<ICallResponse> {
  const { data: answer, config, headers } = response;
  if (config.showToast) showToast({ type: answer?.isError ? 'bad' : 'good', text1: answer?.message });
  if (isTrustedWithLogin(config.url ?? '') && !config.hasAskerLeft?.()) await keepHeaders(headers);
  return response;
}
