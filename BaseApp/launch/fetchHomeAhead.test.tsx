import { act, screen } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';
import { createStandIn, type StandIn } from '@testing/standIn';
import { create } from 'zustand';

import { navigationRef } from '@/core/navigation/navigationRef';
import { useAppLaunchStore } from '@/navigation/state';

import { MEERA } from '../../backend/data/people.ts';

const mockFonts = create(() => ({ areLoaded: true }));
jest.mock('./launchWaits', () => ({
  ...jest.requireActual('./launchWaits'),
  useBrandFonts: () => mockFonts().areLoaded,
}));

const countLoads = ({ requests }: StandIn) => requests.filter(({ path }) => path === '/portal/page/home').length;

/** Holds the launch between the configuration and its first screen, as fonts that are slow do. */
async function launchUntilConfigured(options: Parameters<typeof mountApp>[0] = {}) {
  const app = await mountApp({ ...options, waits: false });
  await act(() => mockFonts.setState({ areLoaded: false }));
  await app.pass(2000);
  async function goOn() {
    await act(() => mockFonts.setState({ areLoaded: true }));
    await app.launched();
  }
  return { app, goOn };
}

test('the home page is asked for before its screen is there, and only once', async () => {
  const { app, goOn } = await launchUntilConfigured({ customer: MEERA });
  expect(countLoads(app.standIn)).toBe(1);
  await goOn();
  expect(await screen.findByText('Hi Meera')).toBeTruthy();
  expect(countLoads(app.standIn)).toBe(1);
});

test.each([
  ['another first screen', { initialAppNav: { screen: 'Auth' } }],
  ['a forced update', { forceUpdate: { shouldForceUpdate: true } }],
])('it is not asked for with %s', async (_, changes) => {
  const standIn = createStandIn();
  standIn.configure(changes);
  const app = await mountApp({ standIn });
  await app.pass(2000);
  expect(countLoads(standIn)).toBe(0);
});

test('it is asked for anew when a late link has put another screen first', async () => {
  const { app, goOn } = await launchUntilConfigured();
  // The configuration for the link is still on its way when the first screen is chosen.
  app.standIn.faults.set({ path: '/portal/utility/app-config-merge', kind: 'slow', delay: 2000 });
  await act(() => useAppLaunchStore.getState().setResolvedDeepLinkParams({ screen: 'Auth' }));
  await goOn();
  await act(() => navigationRef.navigate('Home'));
  expect(await screen.findByText('Good to see you')).toBeTruthy();
  expect(countLoads(app.standIn)).toBe(2);
});
