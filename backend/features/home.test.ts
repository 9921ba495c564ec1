import { widgets as homeWidgets } from '../../src/screens/home/widgets.ts';
import { widgets as commonWidgets } from '../../src/widgets/common/widgets.ts';
import type { IWidgetNode } from '../../src/widgets/types.ts';
import { createBackend } from '../app.ts';
import { BRANDS } from '../data/brands.ts';
import type { Brand } from '../data/brands.ts';
import { MEERA, ONE_TIME_PASSWORD, TARA } from '../data/people.ts';

const ORIGIN = 'http://stand.in';
const ASHA = { phoneNumber: '9876543210', firstName: 'Asha' };

/** Reads the home page, its slow half included, as a guest or after a login. */
async function openHome(brand: Brand, person?: { phoneNumber: string }) {
  const { fetch } = createBackend({ brand });
  let token = '';
  const ask = async (path: string, body?: object) => {
    const headers = { 'content-type': 'application/json', tljwt: token };
    const init = body ? { method: 'POST', headers, body: JSON.stringify(body) } : { headers };
    return fetch(new Request(ORIGIN + path, init));
  };
  if (person) {
    await ask('/portal/auth/send-otp', person);
    const answer = await ask('/portal/auth/V2/verify-otp', { ...person, otp: ONE_TIME_PASSWORD });
    token = answer.headers.get('tljwt') ?? '';
  }
  const halves = await Promise.all([ask('/portal/page/home'), ask('/portal/page/lazy', { page: 'home' })]);
  const [page, late] = await Promise.all(halves.map((answer) => answer.json()));
  return { text: JSON.stringify([page.data, late.data]), nodes: page.data as IWidgetNode[], late: late.data, ask };
}

describe.each(Object.keys(BRANDS) as Brand[])('the home pages of %s', (brand) => {
  test('show every widget of their own, whole and spoilt', async () => {
    const types = Object.keys({ ...commonWidgets, ...homeWidgets });
    const missingIn = (text: string) => types.filter((type) => !text.includes(`"${type}"`));
    const pages = await Promise.all([openHome(brand), openHome(brand, ASHA), openHome(brand, MEERA)]);
    expect(missingIn(pages.map(({ text }) => text).join())).toEqual([]);
    expect(missingIn((await openHome(brand, TARA)).text)).toEqual([]);
  });

  test.each([undefined, ASHA, MEERA])('name only pictures that can be had: %j', async (person) => {
    const { text, ask } = await openHome(brand, person);
    const files = new Set(text.match(/(?<=stand\.in)\/(images|lottie-files|videos)\/[^"]+/g));
    const answers = await Promise.all([...files].map(async (path) => [path, (await ask(path)).status]));
    expect(answers.filter(([, status]) => status !== 200)).toEqual([]);
    expect(files.size).toBeGreaterThan(10);
  });
});

test('what is slow to find out comes in the second half', async () => {
  const { nodes, late } = await openHome('ZV', MEERA);
  const awaited = nodes.flatMap(({ isLazyLoad, widgetIdentifier }) => (isLazyLoad ? [widgetIdentifier] : []));
  expect(awaited.length).toBeGreaterThan(0);
  expect(new Set(awaited)).toEqual(new Set(Object.keys(late)));
});
