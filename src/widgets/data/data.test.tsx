/*
 * Runs the fetching hooks against a core whose `fetch` is answered by `reply`, and checks what is
 * shown as well as which addresses were asked for. A test sets `reply` before it opens a widget,
 * and may change it before a refresh. `asked` collects path and query in order, and is emptied
 * before each test.
 */
import { act, renderHook } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { queryClient, QueryProvider } from '@testing/queryClient';
import { delay } from 'es-toolkit';
import type { ReactNode } from 'react';

import { AskedAt, nextMoment } from '@/core/answers';

import { useLazyWidget, usePaginatedFetch } from '.';

const asked: string[] = [];
let reply: (address: URL) => object;
beforeEach(() => {
  asked.length = 0;
  connectCore({
    async fetch(input, init) {
      const address = new URL(new Request(input, init).url);
      asked.push(address.pathname + address.search);
      return Response.json(reply(address));
    },
  });
});

const settled = () =>
  act(async () => {
    // The wait comes before the first check, so a request that hasn't begun yet isn't taken for
    // one that is over.
    do await delay(1);
    while (queryClient.isFetching());
    // The cache tells those who show it a moment later.
    await delay(1);
  });

const openWidget = async (props: Parameters<typeof useLazyWidget>[0]) => {
  const { result, rerender, unmount } = await renderHook(useLazyWidget, {
    wrapper: QueryProvider,
    initialProps: props,
  });
  await settled();
  return {
    // A function, because `result.current` is replaced with each draw and a copy would go stale.
    shown: () => result.current[0],
    rerender,
    unmount,
    async refresh() {
      // fetchWidgetData returns nothing to wait for, so the end of the request is left to
      // `settled`.
      await act(() => result.current[1].fetchWidgetData());
      await settled();
    },
  };
};

test('a widget whose page has spoilt its parameters asks without them', async () => {
  reply = () => ({ data: { coachCards: [] } });
  const widget = await openWidget({ identifier: 'coach', url: 'coach-cards', params: 'all' as never });
  expect(widget.shown().data).toEqual({ coachCards: [] });
});

test('a widget keeps what it shows until there is something new, also when the back end refuses', async () => {
  reply = () => ({ data: { coachCards: [{ id: 1 }] } });
  const widget = await openWidget({ identifier: 'coach', url: 'coach-cards', params: { tab: 'hair' } });
  const { data } = widget.shown();
  expect(data).toEqual({ coachCards: [{ id: 1 }] });
  await widget.refresh();
  // The second response is a new object with equal content, yet the query cache keeps the old
  // `data`, although `askedAt` beside it has moved on.
  expect(widget.shown().data).toBe(data);

  // fetchAnswer throws on `isError`, so the cache holds on to the last answer and the error is
  // shown next to it.
  reply = () => ({ isError: true, message: 'Busy', data: null });
  await widget.refresh();
  expect(widget.shown()).toEqual({ data, loading: false, error: new Error('Busy'), askedAt: expect.any(Number) });
  expect(asked).toEqual(Array(3).fill('/coach-cards?tab=hair'));
});

test('a widget asks anew with each answer of its page, and not for another drawing', async () => {
  reply = () => ({ data: { coachCards: [] } });
  let askedAt = nextMoment();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryProvider>
      <AskedAt value={askedAt}>{children}</AskedAt>
    </QueryProvider>
  );
  const initialProps = { identifier: 'coach', url: 'coach-cards' };
  const { rerender } = await renderHook(useLazyWidget, { wrapper, initialProps });
  const times: number[] = [];
  // On mounting, the page's request joins the one under way, which makes 1. The same moment again
  // adds none. The last moment is later than the answer's own, so the widget is outdated and asks
  // a second time.
  for (const moment of [askedAt, askedAt, nextMoment()]) {
    askedAt = moment;
    await rerender(initialProps);
    await settled();
    times.push(asked.length);
  }
  expect(times).toEqual([1, 1, 2]);
});

test('one that may not fetch yet waits without loading, and fetches when asked to', async () => {
  reply = () => ({ data: { coachCards: [] } });
  const widget = await openWidget({ identifier: 'coach', url: 'coach-cards', disabled: true });
  expect(widget.shown()).toEqual({ data: undefined, loading: false, error: null, askedAt: 0 });
  expect(asked).toEqual([]);
  await widget.refresh();
  expect(widget.shown().data).toEqual({ coachCards: [] });
});

test('widgets share an answer by their name; those without one have their own', async () => {
  reply = ({ pathname }) => ({ data: { pathname } });
  const first = await openWidget({ identifier: 'boost', url: 'boost' });
  // The answer outlives its widget in the cache and is still fresh, so the next `boost` gets it
  // without asking, even with another url.
  await first.unmount();
  const widgets = [
    await openWidget({ identifier: 'boost', url: 'boost?from=locker' }),
    await openWidget({ identifier: '', url: 'streak' }),
    await openWidget({ identifier: '', url: 'goal' }),
  ];
  expect(widgets.map(({ shown }) => shown().data)).toEqual(
    ['/boost', '/streak', '/goal'].map((pathname) => ({ pathname })),
  );
  expect(asked).toEqual(['/boost', '/streak', '/goal']);
});

test.each([
  [{ pages: 3 }, 3],
  [{}, 1],
  [null, 1],
])('a list whose answers say %j has %i pages', async (data, pages) => {
  // With 3 pages, asking goes on while fewer than 3 are loaded. Without a number the comparison is
  // with NaN, which is false, so it ends after the first.
  reply = () => ({ data });
  const list = { queryKey: 'orders', url: 'orders', params: { sort: 'new' } };
  const { result } = await renderHook(usePaginatedFetch, { wrapper: QueryProvider, initialProps: list });
  await settled();
  while (result.current.hasNextPage) {
    await act(() => void result.current.fetchNextPage());
    await settled();
  }
  expect(asked).toEqual(Array.from({ length: pages }, (_, index) => `/orders?sort=new&page=${index + 1}`));
});
