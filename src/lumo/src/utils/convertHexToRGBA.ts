/** A colour in "#RGB" or "#RRGGBB" notation, made translucent. */
export function convertHexToRGBA(hex: string, opacity: number): string {
  const digits = hex.slice(1);
  const pairs = (digits.length === 3 ? digits.replace(/./g, '$&$&') : digits).match(/../g) ?? [];
  return `rgba(${pairs.map((pair) => parseInt(pair, 16)).join(', ')}, ${opacity})`;
}
