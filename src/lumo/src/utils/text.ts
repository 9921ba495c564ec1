/** Date and time without a zone. Phones can't read the form with a blank. */
const WITHOUT_ZONE = /^(\d{4}-\d\d-\d\d)[ T]([\d:.]+)$/;

/** Day/month/year in UTC, so that everybody reads the same date; what is no date comes back as it was. */
export function getFormattedDate<T>(value: T): T | string {
  if (typeof value !== 'string' && typeof value !== 'number') return value;
  const date = new Date(typeof value === 'string' ? value.replace(WITHOUT_ZONE, '$1T$2Z') : value);
  if (Number.isNaN(date.getTime())) return value;
  return [date.getUTCDate(), date.getUTCMonth() + 1, date.getUTCFullYear()].join('/');
}

/** The last `width` digits of a number, with zeros in front when it has fewer. */
export const padZero = (value: number, width: number): string => String(10 ** 15 + value).slice(-width);

/** Server HTML as plain text. A link goes with its words, which make no sense when nobody can follow it. */
export function replaceBr(html: string): string {
  return html
    .replace(/<br\/>/gi, '\n')
    .replace(/<a(?:\s[^>]*)?>[^<]+<\/a>/g, '')
    .replace(/<[^>]+>/g, '');
}
