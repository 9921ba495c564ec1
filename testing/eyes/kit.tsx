import { act, fireEvent, screen } from '@testing-library/react-native';
import { look } from '../late/look';
import { mountApp } from '../mountApp';
import { createStandIn } from '../standIn';

/**
 * Times are in seconds. A wait in before comes ahead of the deed, one in after follows it. With a
 * status the back end is never asked; with cut it has done its work and the answer is lost.
 */
export interface Late { path: RegExp; method?: string; before?: number; after?: number; times?: number; cut?: boolean; status?: number; message?: string }
export async function start(customer: any, { link, now }: any = {}) {
  const standIn = createStandIn('ZV');
  const lates: Late[] = [];
  const log: string[] = [];
  let t0 = Date.now();
  const t = () => ((Date.now() - t0) / 1000).toFixed(1).padStart(6);
  const note = (s: string) => void log.push(`${t()} ${s}`);
  const real = standIn.fetch;
  standIn.fetch = async (input: any, init: any) => {
    // Works on a clone, since a body can be read just once and the original may still go to the
    // real fetch.
    const req = new Request(input instanceof Request ? input.clone() : input, init);
    const path = new URL(req.url).pathname;
    // The first entry that fits wins. With times: 1 the first match sees 1 > 0 and leaves 0, so
    // the next sees 0 > 0 and passes by. Without times it applies without end.
    const late = lates.find((l) => l.path.test(path) && (l.method ?? req.method) === req.method && (l.times === undefined || l.times-- > 0));
    if (req.method !== 'GET' && !/app-events|track/.test(path)) note(`   -> ${req.method} ${path} ${(await req.clone().text()).slice(0, 160)}`);
    else if (late) note(`   -> ${req.method} ${path}`);
    if (!late) return real(input, init);
    if (late.before) await new Promise((r) => setTimeout(r, late.before! * 1000));
    if (late.status) return Response.json({ isError: true, message: late.message ?? 'No' }, { status: late.status });
    const body = await req.clone().text();
    const answer = await real(req.url, { method: req.method, headers: req.headers, body: body || undefined });
    note(`   ${path} took effect ${answer.status}`);
    if (late.after) await new Promise((r) => setTimeout(r, late.after! * 1000));
    if (late.cut) throw new TypeError('Failed to fetch');
    return answer;
  };
  const app = await mountApp({ customer, standIn, link, now });
  t0 = Date.now();
  let sight = look();
  function read(all = false) {
    const before = sight;
    sight = look();
    if (sight.route !== before.route) note(`on ${sight.route}`);
    for (const text of sight.news) if (all || !before.news.includes(text)) note(`TOAST "${text}"`);
  }
  const pass = async (s: number) => {
    // Goes in steps of half a second, so 1.25 becomes 0.5, 0.5 and 0.25. In one long step a toast
    // could come and go unread.
    for (let left = s; left > 0; left -= 0.5) {
      await app.pass(Math.min(left, 0.5) * 1000);
      read();
    }
  };
  const press = async (found: any) => {
    const el = typeof found === 'string' ? screen.queryAllByText(found).at(-1) : found;
    if (!el) { note(`NOT FOUND ${found}`); return; }
    note(`presses ${typeof found === 'string' ? found : found.props.accessibilityLabel ?? found.props.testID}`);
    // Not awaited itself, or a press would last as long as the late answer to it.
    await act(async () => void fireEvent.press(el).catch?.((e: any) => note(String(e))));
    read();
  };
  return { app, standIn, lates, log, note, pass, press, sight: () => look(), texts: () => look().texts.join(' | ') };
}
