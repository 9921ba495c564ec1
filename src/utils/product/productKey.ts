/** A link may bring its query along: "onion-shampoo?utm_source=mail". In an address the key still needs `encoded`. */
export function productKeyOf(urlKey: string): string {
  const key = urlKey.split('?', 1)[0]!;
  // These two survive encoding, and an address takes them for steps.
  return key === '.' || key === '..' ? '' : key;
}
