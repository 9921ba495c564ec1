import { type FlatList, Platform } from 'react-native';

/** Marks a widget of a page, so that a browser can find it. */
export const pageItemId = (index: number) => `page-item-${index}`;

/** A browser tells a list when an item changes its size, but not when one above it has pushed it down. */
function offsetInBrowser(list: FlatList, index: number): number | undefined {
  if (Platform.OS !== 'web') return undefined;
  const box = list.getScrollableNode() as HTMLElement | null;
  const item = box?.querySelector(`:scope > * > [data-testid="${pageItemId(index)}"]`);
  if (!box || !item) return undefined;
  return box.scrollTop + item.getBoundingClientRect().top - box.getBoundingClientRect().top;
}

/** Does nothing for an index that the list doesn't hold; the list itself would throw. */
export function scrollToItem(list: FlatList | null, index: number): void {
  const count = list?.props.data?.length ?? 0;
  if (!list || !Number.isInteger(index) || index < 0 || index >= count) return;
  const offset = offsetInBrowser(list, index);
  if (offset === undefined) list.scrollToIndex({ index, animated: true });
  else list.scrollToOffset({ offset, animated: true });
}
