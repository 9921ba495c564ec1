/** Keys for what a server has listed, by its ids: it may send an id twice, or none. */
export function distinctKeys(entries: readonly { id?: string | number }[]): string[] {
  const counts = new Map<string, number>();
  return entries.map(({ id = '' }) => {
    const count = (counts.get(String(id)) ?? 0) + 1;
    counts.set(String(id), count);
    return count === 1 && id !== '' ? String(id) : `${id}#${count}`;
  });
}
