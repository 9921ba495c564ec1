import { deepEqual, equal } from 'node:assert/strict';

import type { Fault } from '../../../backend/faults.ts';
import { journey } from '../../journey.ts';
import { logIn } from '../../login.ts';
import { findTraces } from '../../traces.ts';

const GUESTS_HOME = 'Good to see you';
const MEERA = { phoneNumber: '9000000000' };
const MEERAS_HOME = 'Hi Meera';
const CONFIGURATION = '/portal/utility/app-config-merge';

const LINKS = {
  'a tab': '/?isGeneric=true&targetRoute=Home',
  'a screen that nobody serves': '/?isGeneric=true&targetRoute=NoSuchScreen',
  'a page that the app doesn’t know': '/no/such/page',
};

for (const [name, link] of Object.entries(LINKS)) {
  journey(`a link to ${name} ends on a screen to go on from`, async ({ open, see, tap }) => {
    await open('ZV', link);
    await see(GUESTS_HOME);
    await tap('Add To Cart');
    await tap('Cart, 1');
  });
}

journey('a link is followed anew by a reload, but not by a restart', async ({ backend, open, page, see }) => {
  const { configure } = await backend('ZV');
  configure({ timeoutForAppBackgroundState: 0 });
  await open('ZV', '/?isGeneric=true&targetRoute=Auth');
  const login = page.locator('input[inputmode="tel"]');
  await login.waitFor();

  const restarted = page.waitForEvent('load');
  await page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
  await restarted;
  await see(GUESTS_HOME);

  await page.reload();
  await login.waitFor();
});

journey('a link to another web site leads to the browser, and the customer stays in the app', async (customer) => {
  const { open, page, see } = customer;
  await open('ZV');
  await see(GUESTS_HOME);
  await logIn(page, MEERA);
  const foreign = `${new URL(page.url()).origin.replace('localhost', '127.0.0.1')}/privacy-policy`;
  const opened = page.waitForEvent('popup');
  await open('ZV', `/?isGeneric=true&targetRoute=WebPage&showHeader=false&url=${encodeURIComponent(foreign)}`);
  await (await opened).waitForURL(foreign);
  await see(MEERAS_HOME);
  equal(await page.getByTestId('webView').count(), 0);
});

const TROUBLES: Record<string, Fault> = {
  fails: { path: CONFIGURATION, kind: 'failing' },
  'is refused': { path: CONFIGURATION, kind: 'unauthorised' },
  'holds nothing': { path: CONFIGURATION, kind: 'empty' },
};

for (const [name, fault] of Object.entries(TROUBLES)) {
  journey(`a launch whose configuration ${name} can be repeated`, async ({ backend, open, see, tap }) => {
    const { faults } = await backend('ZV');
    faults.set(fault);
    await open('ZV');
    await see('Technical Failure!');
    faults.clear();
    await tap('Refresh');
    await see(GUESTS_HOME);
  });
}

journey('a launch bears a slow configuration, and an API host that is down', async ({ backend, open, page, see }) => {
  const { faults } = await backend('ZV');
  faults.set({ path: CONFIGURATION, kind: 'slow', delay: 500 });
  await open('ZV');
  await see(GUESTS_HOME);
  await page.route(
    ({ pathname }) => pathname === CONFIGURATION,
    (route) => route.abort(),
  );
  await open('ZV');
  await see(GUESTS_HOME);
});

journey('a launch at a wrong address from the back end goes on with that of the build', async (customer) => {
  const { backend, open, page, see } = customer;
  await open('ZV');
  await see(GUESTS_HOME);
  const { faults } = await backend('ZV');
  faults.set({ path: '/moved/*', kind: 'failing' });
  await page.evaluate(() => {
    const overrides = { BASE_URL: `${location.origin}/moved/` };
    localStorage.setItem('storage\\api_key_configs', JSON.stringify(overrides));
  });
  const moved = page.waitForRequest('**/moved/**');
  await open('ZV');
  await moved;
  await see(GUESTS_HOME);
});

journey('a launch that refuses the stored login goes on without it', async ({ backend, open, page, see }) => {
  await open('ZV');
  await see(GUESTS_HOME);
  await logIn(page, MEERA);
  await see(MEERAS_HOME);

  const { faults } = await backend('ZV');
  faults.set({ path: CONFIGURATION, kind: 'unauthorised', times: 1 });
  await open('ZV');
  await see(GUESTS_HOME);
  deepEqual(await findTraces(page, ['Meera', MEERA.phoneNumber]), []);
});

journey('a version that is no longer supported asks for an update', async ({ backend, open, see }) => {
  const { configure } = await backend('ZV');
  configure({ forceUpdate: { shouldForceUpdate: true } });
  await open('ZV');
  await see('Update App');
});

journey('a screen whose code failed to load can be tried again', async ({ goTo, open, page, see, tap }) => {
  await open('ZV');
  await see(GUESTS_HOME);
  await page.route('**/_expo/**', (route) => route.abort());
  await goTo('Auth');
  await see("This page didn't load");
  await page.unrouteAll();
  await tap('Try again');
  await see('Get OTP');
});
