import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

import { API_URL } from '@/config/apiUrl';
import { postResource } from '@/core/http';
import { PERSONAL } from '@/core/http/queryClient';
import { number, orElse, record, type Shaped, table, text } from '@/core/shape';
import { useRawUserStore } from '@/session/user';
import { widgetsPage } from '@/widgets/pageShapes';

const lazyTab = record({
  /** What each lazy widget turns into, by its id. */
  widgets: table(record({ type: orElse(text, ''), identifier: orElse(text, '') })),
  widgetsData: widgetsPage.fields.widgetData,
});
export const lazyPage = record({ tabs: table(lazyTab) });
export type ILazyPage = Shaped<typeof lazyPage>;

async function fetchLazyPage(page: string): Promise<ILazyPage> {
  const { errorCode, data } = await postResource(API_URL.LAZY_PAGE_V2, { page });
  if (number(errorCode) !== 200) throw new Error('We are not getting data.');
  return lazyPage(data) ?? {};
}

/** Milliseconds out of view after which the data is asked for anew. */
const LONG_ABSENCE = 30_000;

/** The widgets of a page that are made for one customer. Guests have none, and a failure takes them away. */
export function useLazyData(page: string) {
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const customer = useRawUserStore(({ user }) => user.id);
  const { data, isError, isFetched, refetch } = useQuery({
    queryKey: ['lazy page', page, isLoggedIn, customer],
    queryFn: () => fetchLazyPage(page),
    enabled: isLoggedIn,
    gcTime: 0,
    meta: PERSONAL,
  });
  const fetchAnew = useEffectEvent(() => {
    if (isLoggedIn) void refetch();
  });

  const isFocused = useIsFocused();
  // Compared by the clock: timers stand still in the background.
  const leftAt = useRef(Infinity);
  useEffect(() => {
    if (!isFocused) leftAt.current = Date.now();
    else if (Date.now() - leftAt.current >= LONG_ABSENCE) fetchAnew();
  }, [isFocused]);

  return { lazyPageData: isError ? undefined : data, isLazyDataFetched: !isLoggedIn || isFetched };
}
