import { useInfiniteQuery } from '@tanstack/react-query';
import { uuid } from 'expo';
import { useEffect, useId, useMemo, useState } from 'react';

import { getChatService } from '../../session/chatSession';
import { unsentOf } from '../../session/unsentMessages';
import { useWhenBackInFront } from '../../session/useWhenBackInFront';
import { getUIEventHandler, useCometChatStore } from '../../shell/stores/useCometChatStore';
import { type IEntry, stored, withEntries } from './entries';

const PAGE_SIZE = 30;

/** A group's messages, the latest first: those from before, those that arrive, and those that the patient writes. */
export function useConversation(guid: string) {
  const uiEventHandler = useCometChatStore(getUIEventHandler);
  const [added, setAdded] = useState<readonly IEntry[]>(() => unsentOf(guid).messages);

  useEffect(() => {
    function add(entry: IEntry): void {
      if (entry.message.guid === guid) setAdded((before) => withEntries(before, [entry]));
    }
    const [service, id] = [getChatService(), uuid.v4()];
    service.addMessageListener(id, { onMessageReceived: (message) => add(stored(message)) });
    const removeSentListener = uiEventHandler?.addMessageListener({ ccMessageSent: add });
    return () => {
      service.removeMessageListener(id);
      removeSentListener?.();
    };
  }, [guid, uiEventHandler]);

  const { data, isFetching, isError, isFetchNextPageError, hasNextPage, fetchNextPage, refetch } = useInfiniteQuery({
    // The view's own: pages that another view has left would lack what came in between.
    queryKey: ['so', 'messages', guid, useId()],
    queryFn: ({ pageParam: before }) => getChatService().fetchPreviousMessages(guid, { limit: PAGE_SIZE, before }),
    initialPageParam: undefined as number | undefined,
    getNextPageParam: (page) => (page.length < PAGE_SIZE ? undefined : page[0]?.id),
    gcTime: 0,
  });

  useWhenBackInFront(refetch);

  // By hand: the list draws again when it gets another array.
  const entries = useMemo(() => withEntries(data?.pages.flat().map(stored) ?? [], added).toReversed(), [data, added]);

  return {
    entries,
    isLoading: isFetching,
    hasFailed: isError && !isFetching,
    loadEarlier: (): void => void (hasNextPage && !isFetching && !isError && fetchNextPage()),
    retry: (): void => void (isFetchNextPageError ? fetchNextPage() : refetch()),
  };
}
