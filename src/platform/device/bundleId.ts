/** What a build is made for: app.config.ts gives the phones this identifier, and the browser derives it from the same settings. */
const WORDS: Record<string, string> = { ZV: 'zorvan', RV: 'ravelle', YL: 'yulani' };

export function bundleIdFor(brand = 'ZV', environment = 'STAGING'): string {
  const id = `com.${WORDS[brand] ?? WORDS.ZV}.app`;
  return environment === 'PRODUCTION' ? id : `${id}.staging`;
}
