import { hostileQuery, hostileValues } from '../../testing/hostileLinks.ts';
import type { Dice } from './dice.ts';

/** The same server under a name that the app doesn't trust. */
export const foreignHostOf = (origin: string): string => origin.replace('localhost', '127.0.0.1');

const COMMON = ['urlKey', 'id', 'source', 'category', 'formId', 'doctorId', 'type'];

/** A link that anybody could have sent, to the site or by the link service. */
export function pickLink(dice: Dice, origin: string, screens: readonly string[]): string {
  const page = foreignHostOf(origin) + dice.pick(['/habit/steps', '/privacy-policy']);
  const screen = dice.chance(0.2) ? 'WebPage' : dice.pick(screens);
  const query = hostileQuery(screen, dice.pick(hostileValues(page)), dice.chance(0.5) ? COMMON : []);
  return dice.pick([
    `${origin}/open?${query}`,
    `${origin}/l/open?${query}`,
    origin + dice.pick(['/privacy-policy', '/blog/', `/webviewIntermidiateTransfer.html?rp=${page}&isApp=true`]),
  ]);
}
