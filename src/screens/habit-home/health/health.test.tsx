import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { noop } from 'es-toolkit';

import * as phoneFeatures from '@/config/phoneFeatures';
import { navigationRef } from '@/core/navigation/navigationRef';
import { healthService, useHealthSetup } from '@/platform/health-sync';
import * as healthSetup from '@/platform/health-sync/healthSetup';
import { resetCustomer } from '@/session/customer';

import { MEERA } from '../../../../backend/data/people.ts';
import { answerHealthWish, type HealthWish, openStepTracking } from './healthActions';
import { syncSteps } from './syncSteps';

const SERVICE = '/portal/health-service/users/';
const told = ({ standIn }: MountedApp) =>
  standIn.requests.filter(({ path }) => path.startsWith(SERVICE)).map(({ path }) => path.slice(SERVICE.length));

async function settled<T>(app: MountedApp, task: Promise<T>): Promise<T> {
  let isOver = false;
  void task.finally(() => (isOver = true));
  await app.until(() => expect(isOver).toBe(true));
  return task;
}

function mountWithDay(day: object = {}) {
  const widgets = [{ type: 'DAILY_THOUGHT', data: { props: { title: 'Your day' } } }];
  const pageData = { widgets, patientId: 'me', sendRookData: true, ...day };
  return mountApp({
    customer: MEERA,
    standIn: standInAnswering({ 'growth/home': { tabs: [{ type: 'HabitHome', pageData }] } }),
  });
}

async function lookAtDay(app: MountedApp): Promise<void> {
  await act(async () => navigationRef.navigate('HabitHome'));
  await screen.findByText('Your day');
  await app.pass(1000);
}

afterEach(() => jest.restoreAllMocks());

test.each([
  [undefined, ['me/connect', 'me/steps', 'me/background-sync']],
  ['me', ['me/steps', 'me/background-sync']],
  ['other', ['other/disconnect', 'me/connect', 'me/steps', 'me/background-sync']],
])("with %s connected the day's page tells %j", async (connected, calls) => {
  const app = await mountWithDay();
  if (connected) await settled(app, healthService.connect(connected));
  app.standIn.requests.length = 0;
  await lookAtDay(app);
  await app.until(() => expect(told(app)).toEqual(calls));
});

test.each<[string, object, () => unknown, string[]]>([
  ["the page doesn't ask for it", { sendRookData: false }, noop, []],
  ['there is no id', { patientId: '' }, noop, []],
  ['the brand counts no steps', {}, () => jest.spyOn(phoneFeatures, 'countsSteps').mockReturnValue(false), []],
  ["the service isn't configured", {}, () => useHealthSetup.setState({ isConfigured: false }), []],
  ["it can't read yet", {}, () => useHealthSetup.setState({ canRead: false }), ['me/connect']],
])('no steps are sent when %s', async (_, day, prepare, calls) => {
  const app = await mountWithDay(day);
  await act(async () => void prepare());
  await lookAtDay(app);
  expect(told(app)).toEqual(calls);
});

test("each pull and each visit of the day's page sends the steps once more", async () => {
  const app = await mountWithDay();
  const counted = () => told(app).filter((call) => call === 'me/steps').length;
  await lookAtDay(app);
  const [list] = screen.container.queryAll(({ props }) => Boolean(props.refreshControl)).slice(-1);
  await act(async () => list!.props.refreshControl.props.onRefresh());
  await app.until(() => expect(counted()).toBe(2));
  await act(async () => navigationRef.navigate('Home'));
  await lookAtDay(app);
  expect(counted()).toBe(3);
});

test('a customer who leaves while they are being connected is disconnected, and sends no steps', async () => {
  const app = await mountWithDay();
  const { connect } = healthService;
  jest.spyOn(healthService, 'connect').mockImplementation(async (id) => {
    await Promise.all([connect(id), resetCustomer()]);
  });
  await settled(app, syncSteps('me', { canRead: true }));
  expect(await settled(app, healthService.connectedId())).toBeNull();
  expect(told(app)).toEqual(['me/connect', 'me/disconnect']);
});

test('the permission screen says and reports a failure, then connects once and goes back', async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: `${SERVICE}patient-${MEERA.id}/connect`, kind: 'failing' });
  await act(async () => openStepTracking());
  await fireEvent.press(await screen.findByText('Connect Apple Health'));
  await screen.findByText(/couldn’t connect your steps/);
  const report = () => app.standIn.requests.find(({ path }) => path === '/portal/growth/log-rook-error');
  await app.until(() =>
    expect(report()?.body).toEqual({ message: expect.stringContaining('answered'), step: 'connect' }),
  );

  app.standIn.faults.clear();
  const button = screen.getByText('Connect Apple Health');
  await fireEvent.press(button);
  await fireEvent.press(button);
  await app.until(() => expect(app.route()?.name).toBe('Home'));
  expect(told(app).filter((call) => call.endsWith('steps'))).toHaveLength(1);
});

test("the permission screen says when its page fails or the service isn't there, and has a way back", async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: '/portal/growth/apple-connections-page', kind: 'failing', times: 1 });
  await act(async () => openStepTracking());
  await fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText('Connect Apple Health');

  await act(async () => useHealthSetup.setState({ isConfigured: false }));
  await screen.findByText("Step tracking isn't available on this phone.");
  await fireEvent.press(screen.getByLabelText('Back'));
  await app.until(() => expect(app.route()?.name).toBe('Home'));
});

test('a web page hears how each of its wishes went', async () => {
  const app = await mountApp({ customer: MEERA });
  const wishes: [HealthWish, object, boolean, object][] = [
    ['SYNC_TODAY_STEPS', {}, false, { message: expect.stringContaining('Nobody') }],
    ['REQUEST_APPLE_HEALTH_PERMISSIONS', {}, true, { granted: true }],
    ['UPDATE_ROOK_USER_ID', {}, false, { message: expect.stringContaining('missing') }],
    ['UPDATE_ROOK_USER_ID', { userId: 'me' }, true, { userId: 'me' }],
    ['SYNC_APPLE_HEALTH_DATA', {}, true, { steps: expect.any(Number) }],
  ];
  for (const [action, given, status, data] of wishes) {
    const postMessage = jest.fn();
    await settled(app, answerHealthWish(action, { ...given, webView: { current: { postMessage } } }));
    expect(JSON.parse(postMessage.mock.calls[0][0])).toEqual({ action, status, data });
  }
  expect(told(app)).toEqual(['me/connect', 'me/steps', 'me/background-sync']);
});

test.each([
  ['on a phone without Apple Health', () => jest.spyOn(healthSetup, 'hasHealthStore').mockReturnValue(false)],
  ['in a brand that counts no steps', () => jest.spyOn(phoneFeatures, 'countsSteps').mockReturnValue(false)],
])("%s nothing is sent, and the step tracker says that it isn't there", async (_, prepare) => {
  const app = await mountWithDay();
  prepare();
  await lookAtDay(app);
  await act(async () => openStepTracking());
  await screen.findByText("Step tracking isn't available on this phone.");
  await settled(app, answerHealthWish('UPDATE_ROOK_USER_ID', { userId: 'me' }));
  expect([app.route()?.name, told(app)]).toEqual(['HabitHome', []]);
});
