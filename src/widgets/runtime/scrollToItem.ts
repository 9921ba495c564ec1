import type { FlatList } from 'react-native';

/** Does nothing for an index that the list doesn't hold; the list itself would throw. */
export function scrollToItem(list: FlatList | null, index: number): void {
  const count = list?.props.data?.length ?? 0;
  if (Number.isInteger(index) && index >= 0 && index < count) list?.scrollToIndex({ index, animated: true });
}
