/*
 * Tests the actions that the home page offers its widgets by calling them directly and looking at
 * where they lead. Navigation, the event switch and the appointment request are mocks, while the
 * user and the app configuration are set through their stores. Before each test a fresh set of
 * actions is built, with the user reset and a tab for rewards in place, so a test changes only
 * what it needs.
 */
import { renderHook } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';

import { useAppConfigStore } from '@/config/appConfig';
import { navigate } from '@/core/navigation/navigationRef';
import { useRawUserStore } from '@/session/user';
import { useConsultCardClicked } from '@/shared/home/cardActions';

import { createHomeActions } from './homeActions';

jest.mock('@/core/navigation/navigationRef', () => ({
  ...jest.requireActual('@/core/navigation/navigationRef'),
  navigate: jest.fn(),
  // The inner arrow reads the variable when the action asks, not when the mock is made, so a test
  // can change the answer. Jest lets a mock factory use an outer variable only if its name begins
  // with mock.
  watchPage: () => () => mockIsOnPage,
}));
let mockIsOnPage = true;

jest.mock('@/actions', () => ({
  ...jest.requireActual('@/actions'),
  // Jest lifts the mock above the declarations, so mockSwitch may be read only inside the hook,
  // which runs after the constant has its value.
  useEventSwitch: () => ({ onEventSwitch: mockSwitch }),
}));
const mockSwitch = jest.fn();
const handleGetAppointmentDetails = jest.fn();
let home: ReturnType<typeof createHomeActions>;

const opened = () => jest.mocked(navigate).mock.calls;

beforeEach(async () => {
  // This forgets recorded calls but keeps the answers that were set: handleGetAppointmentDetails
  // goes on giving its last one until a test sets another.
  jest.clearAllMocks();
  const { result } = await renderHook(useConsultCardClicked);
  home = createHomeActions({ onEventSwitch: mockSwitch, handleGetAppointmentDetails, ...result.current });
  mockSwitch.mockResolvedValue(undefined);
  useRawUserStore.getState().resetUser();
  const tabs = [{ name: 'WEBPAGE-TRACKER', label: 'Rewards' }];
  useAppConfigStore.getState().setAppConfig({ bottomTabs: { tabs } });
});

// In the old form the address and the page are gathered into the data, and the code goes third. An
// empty newAction doesn't count, so WEB_VIEW still runs there; a filled one wins over the action
// beside it.
test.each([
  [
    'an action of the old form',
    { action: 'WEB_VIEW', actionUrl: '/growth', code: 'G1', page: 'home', newAction: {} },
    ['WEB_VIEW', { url: '/growth', page: 'home' }, 'G1'],
  ],
  [
    'one of the new form',
    { action: 'WEB_VIEW', newAction: { actionName: 'OPEN_CART', params: { from: 'growth' } } },
    ['OPEN_CART', { from: 'growth' }, undefined],
  ],
])('a growth card runs %s', (_, card, run) => {
  home.onGrowthActionClicked(card);
  expect(mockSwitch.mock.calls).toEqual([run]);
});

const HABIT = '/habit/water';
/**
 * What the path /habit/water and the code W1 turn into: the code ends up both in the query, as
 * type, and in trackerCode.
 */
const addressed = { url: `${HABIT}?t=&rt=&type=W1`, trackerCode: 'W1' };
// After the card come the action expected to reach the switch and the screen expected from
// navigate. Each row fills just one of them, so it also checks that the card doesn't go both ways.
test.each([
  ['goes where its action says', { action: 'APP_NAV', actionData: { path: 'Shop' }, ctaAction: HABIT }, 'APP_NAV', []],
  ['opens its page', { ctaAction: HABIT }, '', ['WebPage', addressed]],
  ['opens rewards in their tab', { ctaAction: HABIT, isOpenRewards: true }, '', ['WEBPAGE-TRACKER', addressed]],
  [
    'opens rewards behind its button in their tab',
    { btnAction: 'WEB_VIEW', btnActionData: { url: HABIT }, isOpenRewards: true },
    '',
    ['WEBPAGE-TRACKER', addressed],
  ],
  ['runs its button', { btnAction: 'WEB_VIEW', btnActionData: { url: HABIT } }, 'WEB_VIEW', []],
  ['bears a spoilt one', { btnAction: 'WEB_VIEW', btnActionData: null, isOpenRewards: true }, 'WEB_VIEW', []],
])('a habit card %s', async (_, card, run, screen) => {
  home.onHabitHairTrackerClick({ ...card, code: 'W1', event: 'Habit Clicked', category: 'water' });
  // The click handler isn't awaited, so this lets waiting promise callbacks run before the calls
  // are looked at.
  await new Promise(setImmediate);
  expect(mockSwitch.mock.calls.map(([name]) => name)).toEqual(run ? [run] : []);
  expect(opened()).toEqual(screen.length ? [screen] : []);
  // The event is the same whichever way the card leads, and the card's code is reported as
  // tracker.
  expect(await takeEvents()).toEqual([['Habit Clicked', { category: 'water', tracker: 'W1' }]]);
});

test('without a tab for rewards they open like any page', async () => {
  useAppConfigStore.getState().setAppConfig({});
  home.onHabitHairTrackerClick({ ctaAction: HABIT, isOpenRewards: true, code: 'W1' });
  await new Promise(setImmediate);
  expect(opened()).toEqual([['WebPage', addressed]]);
});

test.each([
  ['a guest logs in first', false, {}, ['Auth', { signUpNavigationRoute: 'Home', loginNavigationRoute: 'Home' }]],
  ['who has an appointment finds it', true, { appointmentId: 'DA1' }, ['Root', { screen: 'Consult' }]],
  ['who has none books one', true, {}, ['SecondOpinion']],
  ['nor does a failure keep anybody away', true, undefined, ['SecondOpinion']],
])('to talk to a doctor, %s', async (_, isLoggedIn, data, screen) => {
  useRawUserStore.getState().updateUserStore({ user: { isLoggedIn } });
  // An undefined row is passed on as it is, so the whole answer is missing; an object, even an
  // empty one, is wrapped the way the action reads it.
  handleGetAppointmentDetails.mockResolvedValue(data && { appointmentData: { data } });
  await home.onTalkToDoctorNow();
  expect(opened()).toEqual([screen]);
  // A guest is sent to log in before the event is triggered, so nothing is recorded.
  expect(await takeEvents()).toHaveLength(isLoggedIn ? 1 : 0);
});

test('the search for an appointment leads nowhere once the customer has gone on', async () => {
  useRawUserStore.getState().updateUserStore({ user: { isLoggedIn: true } });
  mockIsOnPage = false;
  await home.onTalkToDoctorNow();
  // Set back before the check, so that a failure here doesn't leave later tests off the page;
  // clearing the mocks wouldn't touch a plain variable.
  mockIsOnPage = true;
  expect(opened()).toEqual([]);
});

const card = { Entrypoint: 'Home', text: 'Start' };
// The path decides the name of the second event. An Entrypoint in the card's own eventData
// replaces Home in both events, as Banner does in the second row.
test.each([
  ['WebPage', {}, 'Form Clicked', card],
  ['Consult', { Entrypoint: 'Banner' }, 'Consult Clicked', { ...card, Entrypoint: 'Banner' }],
])('a consultation card to %s is reported as such', async (path, eventData, event, data) => {
  home.onConsultCardClicked({ action: 'APP_NAV', actionData: { path }, eventData, ctaText: 'Start' });
  expect(mockSwitch).toHaveBeenCalledWith('APP_NAV', { path });
  expect(await takeEvents()).toEqual([
    ['CTA Clicked', { ...data, path, action: 'APP_NAV' }],
    [event, { Entrypoint: data.Entrypoint }],
  ]);
});
