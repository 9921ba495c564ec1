/** Sizes of server data: "12px" or 12. */
export function pxToNumber(value: unknown): number {
  if (typeof value === 'number') return value;
  return typeof value === 'string' ? Number(value.replace('px', '')) : 0;
}
