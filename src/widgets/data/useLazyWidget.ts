import { isPlainObject } from 'es-toolkit';

import { type IFetch, useFetch } from './useFetch';

interface ILazyWidget extends Omit<IFetch, 'queryKey'> {
  identifier: string;
}

/** For a widget whose data isn't in its page. */
export function useLazyWidget({ identifier, url, ...options }: ILazyWidget) {
  // They come from the page, and no request can be made of anything but a record.
  const params = isPlainObject(options.params) ? options.params : undefined;
  // Widgets without a name would all show the data of the first.
  const {
    data: answer,
    isLoading,
    error,
    refetch,
  } = useFetch({ ...options, params, url, queryKey: identifier || url });
  const data = isPlainObject(answer?.data) ? answer.data : undefined;
  return [
    { loading: isLoading, error, data, askedAt: answer?.askedAt ?? 0 },
    { fetchWidgetData: (): void => void refetch() },
  ] as const;
}
