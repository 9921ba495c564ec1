import { useRef } from 'react';
import type { FlatList } from 'react-native';

import { scrollToItem } from './scrollToItem';

const PAUSE = 500;
/** For as long as the page is open, whatever it scrolls to. */
const TRIES = 5;

/** Scrolls a page to one of its widgets, a little later when that isn't laid out yet. */
export function usePageScroll() {
  const list = useRef<FlatList>(null);
  const tries = useRef(0);
  const scrollTo = (index: number) => scrollToItem(list.current, index);

  function onScrollToIndexFailed({ index }: { index: number }): void {
    if (tries.current >= TRIES) return;
    tries.current += 1;
    setTimeout(() => scrollTo(index), PAUSE);
  }
  return { list, scrollTo, onScrollToIndexFailed };
}
