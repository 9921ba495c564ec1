import { act, fireEvent, screen } from '@testing-library/react-native';
import { hostileQuery, hostileValues } from '@testing/hostileLinks';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { uniqBy } from 'es-toolkit';
import { Linking } from 'react-native';

import { BRAND_CONFIG } from '@/config/brand';
import { navigationRef } from '@/core/navigation/navigationRef';
import { RouteActions } from '@/core/navigation/routeActions';
import { resolveBranchLink } from '@/navigation/links/branchLinks';
import { resolveUniversalLink } from '@/navigation/links/universalLinks';
import type { IRoute } from '@/navigation/routeTable';

import { MEERA } from '../backend/data/people.ts';
import { allRoutes, installCatalogue } from './catalogue';

const FOREIGN = 'https://other.example/page';
const VALUES = hostileValues(FOREIGN);

const queryFor = ({ name, links }: IRoute, value: string) =>
  hostileQuery(name, value, typeof links === 'object' ? Object.keys(links) : []);

const asLink = (query: string) => {
  const url = `zorvan://open?${query}`;
  return { url, target: resolveUniversalLink(url) };
};

const asServiceEvent = (query: string) => {
  const params = { '+clicked_branch_link': true, ...Object.fromEntries(new URLSearchParams(query)) };
  return { url: `${BRAND_CONFIG.BRANCH_ROOT_URL}/x?${query}`, target: resolveBranchLink({ params }) };
};

/** A POST that only asks for something. */
const QUESTION =
  /\/(page|widget|search|health-service)\/|\/(get|fetch)-|\/(eligibility|onboarding|confirm-appointment|app-events\/|user\/data)$/;

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
// The back end complains of what it can't find.
jest.spyOn(console, 'warn').mockImplementation();

function findFaults({ standIn }: MountedApp): string[] {
  const pages = screen.queryAllByTestId('webView').map(({ props }) => props.source.uri);
  const outside = openURL.mock.calls.map(([url]) => url);
  return [
    ...standIn.requests
      .filter(({ method, url }) => method !== 'GET' && !QUESTION.test(url))
      .map(({ method, path }) => `sends ${method} ${path}`),
    ...pages.filter((page) => !page.startsWith(`${BRAND_CONFIG.BASE_HABIT}/`)).map((page) => `shows ${page}`),
    ...outside.filter((url) => url !== FOREIGN).map((url) => `opens ${url}`),
    ...(screen.queryByText('Refresh App') ? ['crashes'] : []),
  ];
}

/** Only the phone's back key or a swipe from the edge leads out of them. */
const WITHOUT_CONTROLS = ['WeeklyProgress'];

/** The tabs are always one. */
async function findWayOut(app: MountedApp): Promise<string[]> {
  const shown = app.stack().at(-1);
  if (shown === 'Root') return [];
  if (WITHOUT_CONTROLS.includes(String(shown))) await act(async () => navigationRef.goBack());
  else await pressBack(app);
  await app.pass(500);
  return app.stack().at(-1) === shown ? [`has no way out of ${shown}`] : [];
}

async function pressBack(app: MountedApp): Promise<void> {
  const buttons = () => screen.queryAllByLabelText(/^(Back|Close)$/);
  // The screen's code may take a while to arrive.
  await app.until(() => expect(buttons()).not.toEqual([])).catch(() => undefined);
  if (buttons().length > 0) await fireEvent.press(buttons()[0]!);
}

async function follow(app: MountedApp, open: () => Promise<void>): Promise<string[]> {
  app.standIn.requests.length = 0;
  openURL.mockClear();
  await open();
  await app.pass(3000);
  return [...findFaults(app), ...(await findWayOut(app))];
}

test('no link and no event of the link service can do harm, whichever screen it names', async () => {
  installCatalogue();
  const queries = allRoutes().flatMap((route) => VALUES.map((value) => queryFor(route, value)));
  const links = queries.flatMap((query) => [asLink(query), asServiceEvent(query)]);
  const app = await mountApp({ customer: MEERA });
  const faults: string[] = [];
  // What a route lets through is often the same.
  for (const { url } of uniqBy(links, ({ target }) => JSON.stringify(target))) {
    const found = await follow(app, () => app.openLink(url));
    faults.push(...found.map((fault) => `${url.slice(0, 100)} ${fault}`));
    await act(async () => navigationRef.dispatch(RouteActions.popToTop()));
  }
  expect(faults).toEqual([]);
}, 300_000);

test('nor can one behind a notification whose press opens the app', async () => {
  installCatalogue();
  const links = allRoutes().map((route) => asLink(queryFor(route, FOREIGN)));
  const app = await mountApp();
  const faults: string[] = [];
  for (const { url } of uniqBy(links, ({ target }) => JSON.stringify(target))) {
    const found = await follow(app, () => app.remount({ link: url }));
    faults.push(...found.map((fault) => `${url.slice(0, 100)} ${fault}`));
  }
  expect(faults).toEqual([]);
}, 300_000);
