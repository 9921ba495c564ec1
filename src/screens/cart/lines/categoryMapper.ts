import type { CartItem } from '@/stores/cart';
import { distinctKeys } from '@/utils/distinctKeys';

export const FREE_GIFTS = 'freeGifts';

export type LineGroups = ReadonlyMap<string, readonly CartItem[]>;

/** The gifts, though there be none, and then each category in the order of its first line. */
export function categoryMapper(lines: readonly CartItem[] = [], fallbackKey = ''): LineGroups {
  const groups = new Map<string, readonly CartItem[]>([[FREE_GIFTS, []]]);
  for (const line of lines) {
    const key = line.freeProduct ? FREE_GIFTS : (line.item.category ?? fallbackKey);
    groups.set(key, [...(groups.get(key) ?? []), line]);
  }
  return groups;
}

/** A product may have two lines, such as one at another price. */
export const keysOfLines = (lines: readonly CartItem[]): string[] =>
  distinctKeys(lines.map(({ id, item }) => ({ id: id || item.sku })));
